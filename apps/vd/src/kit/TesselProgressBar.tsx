import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** How far a flow has come. The filled share slides in, and on to each new percentage. */
export function TesselProgressBar({ percentage }: { percentage: number }) {
  const { color, spacing } = useTessel();
  const [width, setWidth] = useState(0);
  const target = -width + (width * percentage) / 100;
  const offset = useSharedValue(-1000);

  useEffect(() => {
    offset.value = withTiming(target, { duration: 500 });
  }, [offset, target]);
  const shifted = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));

  return (
    <Surface
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percentage}
      backgroundColor="fill/inactive/primary"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { height: spacing('x1') }]}
    >
      <Animated.View
        testID="progress-fill"
        style={[styles.fill, { backgroundColor: color('fill/success/primary') }, shifted]}
      />
    </Surface>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
