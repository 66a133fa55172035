import { Tones } from '@orl/base/theme/Tones';
import { Text } from '@orl/kit/Text';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

/** A small dot between two facts. */
export const Separator = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.dot, style]}>⬤</Text>
);

const styles = StyleSheet.create({ dot: { fontSize: 4, color: Tones.frame } });
