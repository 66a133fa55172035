import { useTessel } from '@tessel/theme';
import { useId, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { usePercentageWidth } from './usePercentageWidth';

export type ProgressBarProps = ViewProps & { percentage?: number };

export function ProgressBar({
  percentage = 0,
  onLayout,
  children,
  testID = 'tessel-progress-bar',
  ...view
}: ProgressBarProps) {
  const { borderRadius, color, gradient } = useTessel();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const filled = usePercentageWidth(width, percentage);
  const [start, end] = gradient('double/greenBlue');
  const id = useId(); // a browser finds no gradient that stands on a hidden screen

  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    setSize(event.nativeEvent.layout);
  };

  // The full width is drawn once and stretched, colours and all, without a layout per frame.
  const stretched = useAnimatedStyle(() => ({
    transform: [{ scaleX: width ? filled.value / width : 0 }],
  }));

  return (
    <View
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(Math.min(Math.max(percentage, 0), 100))}
      {...view}
      testID={testID}
      onLayout={measure}
      style={[
        styles.rail,
        { backgroundColor: color('fill/neutral/primary'), borderRadius: borderRadius('full') },
      ]}
    >
      <Animated.View testID="progress-fill" style={[styles.fill, { width, height }, stretched]}>
        <Svg width={width} height={height}>
          <Defs>
            <LinearGradient id={id} x1={0} y1={0} x2={1.9062} y2={0}>
              <Stop offset={0} stopColor={start} />
              <Stop offset={1} stopColor={end} />
            </LinearGradient>
          </Defs>
          <Rect width={width} height={height} fill={`url(#${id})`} />
        </Svg>
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  rail: { minHeight: 4, overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, left: 0, transformOrigin: 'left' },
});
