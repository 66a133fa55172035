/*
 * Draws a bar whose width follows one shared value and whose fill follows another, both counted in
 * pages. Each dot subtracts its own index, so one pair of values can serve all of them.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { DOT_EXPAND_SCALE, type DotSize, type DotType } from './constants';

type AnimatedDotProps = {
  config: { size: DotSize; type: DotType };
  index: number;
  activeColor: string;
  inactiveColor: string;
  borderRadius: number;
  progress: SharedValue<number>;
  stretch: SharedValue<number>;
};

/** The dot of the page on show during autoplay: a bar that fills while the page's time passes. */
export function AnimatedDot({
  config: { size },
  index,
  activeColor,
  inactiveColor,
  borderRadius,
  progress,
  stretch,
}: AnimatedDotProps) {
  // For index 3 the bar is one dot wide at a stretch of 3, widest at 4 and narrow again at 5.
  const stretched = useAnimatedStyle(() => ({
    width: interpolate(
      stretch.value - index,
      [0, 1, 2],
      [size, size * DOT_EXPAND_SCALE, size],
      Extrapolation.CLAMP,
    ),
  }));
  // At the start the shift leaves one dot's width of the fill in view on a fully stretched bar;
  // one page later it covers the bar.
  const filled = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          progress.value - index,
          [0, 1],
          [-(DOT_EXPAND_SCALE - 1) * size, 0],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));

  // The plain dot on top keeps the left end filled while the bar is still narrow.
  return (
    <Animated.View
      testID="animated-dot"
      style={[
        styles.bar,
        { height: size, borderRadius, backgroundColor: inactiveColor },
        stretched,
      ]}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { borderRadius, backgroundColor: activeColor }, filled]}
      />
      <View style={{ width: size, height: size, borderRadius, backgroundColor: activeColor }} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { overflow: 'hidden' } });
