import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ChevronLeftSmallOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  onBack?: () => void;
}

const HEIGHT = 56;

/** The top bar of the report and its search. */
export function TesselHeader({ title, onBack }: Props) {
  const { spacing } = useTessel();
  const { back } = useLabels();
  const { top } = useSafeAreaInsets();
  return (
    <Surface
      backgroundColor="surface"
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      style={[
        styles.row,
        {
          height: HEIGHT + top,
          paddingTop: top,
          paddingHorizontal: spacing('x4'),
          gap: spacing('x3'),
        },
      ]}
    >
      <RoundButton small aria-label={back} onPress={onBack}>
        <Icon icon={ChevronLeftSmallOutline} />
      </RoundButton>
      <Text role="heading" typography="label/l" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Surface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
