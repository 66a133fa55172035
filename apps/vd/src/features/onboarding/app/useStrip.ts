import { useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { DURATION } from './ONBOARDINGS';

const half = { duration: DURATION / 2, easing: Easing.in(Easing.ease) };
const whole = { duration: DURATION, easing: Easing.out(Easing.ease) };

/** Slides side by side, each as wide as the screen. With every movement they draw back for a moment. */
export function useStrip(width: number) {
  const [index, setIndex] = useState(0);
  const anim = useSharedValue(1);
  /** In slides, so that it holds when the screen is turned. */
  const place = useSharedValue(0);

  const moveTo = (next: number) => {
    setIndex(next);
    anim.value = withSequence(withTiming(0.9, half), withTiming(1, half));
    place.value = withTiming(next, whole);
  };
  return {
    index,
    moveTo,
    handlePrev: () => moveTo(Math.max(0, index - 1)),
    stripStyle: useAnimatedStyle(() => ({ transform: [{ translateX: -place.value * width }] })),
    pulseStyle: useAnimatedStyle(() => ({ transform: [{ scale: anim.value }] })),
  };
}
