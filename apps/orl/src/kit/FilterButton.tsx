import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import type { TouchableProps } from '@orl/kit/Touchable';
import { Touchable } from '@orl/kit/Touchable';
import { StyleSheet, View } from 'react-native';

interface Props extends Omit<TouchableProps, 'style' | 'children'> {
  /** Of the filters that are set. */
  count: number;
}

/** Opens the filters of a list. */
export const FilterButton = ({ count, 'aria-label': label, ...touchable }: Props) => (
  <Touchable aria-label={`${label} ${count || ''}`.trim()} {...touchable} style={styles.button}>
    <Icon iconName="filters" style={styles.icon} />
    {count !== 0 && (
      <View style={styles.badge}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: 24, color: Colors.black87 },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 13,
    height: 13,
    borderRadius: 6.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.visibility2nd,
  },
  count: { ...Fonts.weight500_8, color: Colors.white },
});
