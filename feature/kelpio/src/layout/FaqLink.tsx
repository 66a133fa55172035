import { Icon } from '@tessel/icon';
import { QuestionMarkHelpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet } from 'react-native';
import { ARROW_ICON_SIZE } from '../vocabulary/constants';

interface Props {
  text: string;
  onPress: () => void;
}

/** Leads to an explanation. */
export function FaqLink({ text, onPress }: Props) {
  const { spacing } = useTessel();
  return (
    <Pressable
      role="link"
      hitSlop={spacing('x3')}
      onPress={onPress}
      style={[styles.row, { gap: spacing('x1') }]}
    >
      <Text typography="body/xs" color="text/active/secondary" underline style={shrinking}>
        {text}
      </Text>
      <Icon
        icon={QuestionMarkHelpOutline}
        color="icon/active/secondary"
        width={ARROW_ICON_SIZE}
        height={ARROW_ICON_SIZE}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
});
