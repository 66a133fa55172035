import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { MultiSelectItem } from './MultiSelectItem';

export const ItemName = ({ item: { icon, name } }: { item: MultiSelectItem }) => (
  <View style={[styles.row, { gap: useTessel().spacing('x2') }]}>
    {icon && <Icon icon={icon} />}
    <Text typography="body/m" style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
