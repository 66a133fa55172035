/*
 * Draws a row of dots that follows a list sideways. The owner feeds the list's offset into
 * `scrollX`, and each dot derives its colour from that without a render of its own.
 */
import { Colors } from '@orl/shell/theme';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

interface Props {
  /** How far the list has moved. */
  scrollX: Animated.Value;
  listData: { id: number }[];
}

/** A dot for each slide. They change their colours while a slide moves. */
export function ScrollIndicator({ scrollX, listData }: Props) {
  // Has to match the width of a slide: a window of 390 gives 358, so the dot at position 1 is
  // fully coloured at offset 358.
  const width = useWindowDimensions().width - 32;
  return (
    <View style={styles.row}>
      {listData.map(({ id }, position) => {
        const backgroundColor = scrollX.interpolate({
          inputRange: [position - 1, position, position + 1].map((slide) => slide * width),
          outputRange: [Colors.separator, Colors.badgeGray, Colors.separator],
          extrapolate: 'clamp',
        });
        return <Animated.View key={id} style={[styles.dot, { backgroundColor }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 24 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
