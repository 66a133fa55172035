import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

export interface IconLabelItem {
  icon?: TesselIcon;
  label: string;
}

/** What an agent has chosen, as the profile shows it. */
export function IconLabelList({ items }: { items: IconLabelItem[] }) {
  const gap = useTessel().spacing('x3');
  return (
    <View style={{ gap }}>
      {items.map(({ icon, label }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: labels may be equal, and no line keeps a state
        <View key={`${label}-${position}`} style={[styles.line, { gap }]}>
          {icon && <Icon icon={icon} />}
          <Text typography="body/s" style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
