import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** A browser makes the room itself. */
export const KeyboardRoom = ({ children }: PropsWithChildren) => (
  <View style={styles.screen}>{children}</View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
