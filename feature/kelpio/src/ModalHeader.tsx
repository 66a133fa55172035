import { useDialogTitle } from '@platform/modal';
import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  titleTypography?: TextProps['typography'];
  leftIcon: TesselIcon;
  /** What a screen reader says of the icon. */
  leftIconLabel: string;
  onLeftIconPress: () => void;
}

export function ModalHeader({
  title,
  titleTypography = 'title/s',
  leftIcon,
  leftIconLabel,
  onLeftIconPress,
}: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x3'), padding: spacing('x4') }]}>
      <RoundButton small aria-label={leftIconLabel} onPress={onLeftIconPress}>
        <Icon icon={leftIcon} />
      </RoundButton>
      <Text
        {...useDialogTitle()}
        typography={titleTypography}
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
