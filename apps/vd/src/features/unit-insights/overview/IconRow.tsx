import { Icon } from '@tessel/icon';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { DetailItem } from './unit/useUnitDetailsIcons';

/** One fact in a line, or several side by side. */
export function IconRow({ items }: { items: DetailItem | readonly DetailItem[] }) {
  const { spacing } = useTessel();
  if ('icon' in items) {
    return (
      <View style={[styles.line, { gap: spacing('x3') }]}>
        <Icon icon={items.icon} />
        <View style={styles.text}>
          <Text typography="body/s">{items.primaryText}</Text>
          {!!items.secondaryText && (
            <Text typography="body/xs" color="text/active/secondary" style={styles.secondary}>
              {items.secondaryText}
            </Text>
          )}
        </View>
      </View>
    );
  }
  return (
    <View style={[styles.grid, { rowGap: spacing('x4') }]}>
      {items.map(({ icon, primaryText, secondaryText }) => (
        <View key={`${primaryText} ${secondaryText}`} style={[styles.cell, { gap: spacing('x2') }]}>
          <Surface
            backgroundColor="fill/neutral/primary"
            borderRadius="full"
            style={[styles.circle, { width: spacing('x10'), height: spacing('x10') }]}
          >
            <Icon icon={icon} />
          </Surface>
          <View>
            <Text typography="label/s" style={styles.centred}>
              {primaryText}
            </Text>
            {!!secondaryText && (
              <Text typography="body/xs" style={[styles.centred, styles.secondary]}>
                {secondaryText}
              </Text>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  text: { flex: 1 },
  secondary: { fontSize: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', width: '100%' },
  cell: { flexGrow: 1, flexBasis: 72, alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
