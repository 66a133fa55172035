import { Tones } from '@orl/base/theme/Tones';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]} />
);

const styles = StyleSheet.create({
  line: { flex: 1, height: 1, minHeight: 1, marginVertical: 8, backgroundColor: Tones.line },
});
