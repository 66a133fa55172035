import { useTessel } from '@tessel/theme';
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Short fields side by side. */
export const Row = ({ children }: { children: ReactNode }) => (
  <View style={[styles.row, { gap: useTessel().spacing('x3') }]}>
    {Children.map(children, (child) => (
      <View style={styles.part}>{child}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, part: { flex: 1 } });
