import { Placeholder } from '@tessel/placeholder';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

const lines = [
  { width: '60%', height: 20 },
  { width: '80%', height: 16 },
  { width: '100%', height: 14 },
  { width: '90%', height: 14 },
  { width: '75%', height: 14 },
] as const;

/** Stands in the place of the price insights while they load. */
export function CardContentLoader() {
  const { spacing } = useTessel();
  return (
    <View style={[styles.row, { gap: spacing('x4'), padding: spacing('x4') }]}>
      <Placeholder width={24} height={24} borderRadius="full" />
      <View style={[styles.lines, { gap: spacing('x2') }]}>
        {lines.map((line) => (
          <Placeholder key={line.width} {...line} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, lines: { flex: 1 } });
