import { Placeholder as Bar } from '@tessel/placeholder';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

/** Stands where a card will appear. */
export function Placeholder() {
  const { color, spacing } = useTessel();
  const backgroundColor = color('fill/neutral/primary');
  return (
    <Surface
      aria-busy
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="large"
      elevation="soft/down/small"
      style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Bar width={211} height={22} style={{ backgroundColor }} />
      <Bar width="100%" height={22} style={{ backgroundColor }} />
    </Surface>
  );
}

const styles = StyleSheet.create({ card: { minHeight: 288 } });
