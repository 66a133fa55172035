import { type RadiusName, useTessel } from '@tessel/theme';
import { useEffect } from 'react';
import type { DimensionValue, ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

export type PlaceholderProps = ViewProps & {
  animation?: 'glow' | 'none';
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: RadiusName;
};

const BRIGHT = 0.5;
const step = { duration: 1000 };

/** Stands where text or media will appear. */
export function Placeholder({
  animation = 'glow',
  width = 'auto',
  height = 'auto',
  borderRadius = 'full',
  style,
  testID = 'tessel-placeholder',
  ...view
}: PlaceholderProps) {
  const tessel = useTessel();
  const opacity = useSharedValue(BRIGHT);
  const isGlowing = animation === 'glow';

  useEffect(() => {
    if (!isGlowing) return undefined;
    opacity.value = withRepeat(withSequence(withTiming(0.2, step), withTiming(BRIGHT, step)), -1);
    return () => cancelAnimation(opacity);
  }, [opacity, isGlowing]);

  const glow = useAnimatedStyle(() => ({ opacity: isGlowing ? opacity.value : 1 }));

  return (
    <Animated.View
      testID={testID}
      style={[
        {
          width,
          height,
          backgroundColor: tessel.color('fill/inactive/tertiary'),
          borderRadius: tessel.borderRadius(borderRadius),
        },
        glow,
        style,
      ]}
      {...view}
    />
  );
}
