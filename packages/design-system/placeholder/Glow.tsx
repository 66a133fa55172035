import { useEffect } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const BRIGHT = 0.5;
const step = { duration: 1000 };

/** A view that fades and comes back, over and over. */
export function Glow({ style, ...view }: ViewProps) {
  const opacity = useSharedValue(BRIGHT);
  useEffect(() => {
    opacity.value = withRepeat(withSequence(withTiming(0.2, step), withTiming(BRIGHT, step)), -1);
    return () => cancelAnimation(opacity);
  }, [opacity]);

  const glow = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[glow, StyleSheet.flatten(style)]} {...view} />;
}
