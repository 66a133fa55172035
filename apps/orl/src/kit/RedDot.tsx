import { Colors } from '@orl/base/theme/Colors';
import { StyleSheet, View } from 'react-native';

/** Marks the control in whose container it stands. */
export const RedDot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 12,
    left: 28,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.redDot,
  },
});
