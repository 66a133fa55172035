import { StyleSheet, View, type ViewStyle } from 'react-native';

type ForegroundProps = { color: string; style: ViewStyle };

/** A tint over a surface's content that lets touches through. */
export const Foreground = ({ color, style }: ForegroundProps) => (
  <View style={[styles.foreground, style, { backgroundColor: color }]} />
);

const styles = StyleSheet.create({
  foreground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
