import { StyleSheet, View } from 'react-native';

/** A piece of a series' line with one of its dots. */
export const LegendMarker = ({ lineColor, dotColor }: { lineColor: string; dotColor: string }) => (
  <View style={[styles.line, { backgroundColor: lineColor }]}>
    <View style={[styles.dot, { backgroundColor: dotColor }]} />
  </View>
);

const styles = StyleSheet.create({
  line: { width: 16, height: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
