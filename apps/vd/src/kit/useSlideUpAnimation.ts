import { useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** Slides content up from this far below its place. `onAppear` gives the animation to start. */
export function useSlideUpAnimation(distance = 100) {
  const [animation] = useState(() => {
    const offset = new Animated.Value(distance);
    return {
      onAppear: () =>
        Animated.timing(offset, {
          toValue: 0,
          duration: 300,
          easing: Easing.out(Easing.ease),
          useNativeDriver: Platform.OS !== 'web',
        }),
      animationStyle: { transform: [{ translateY: offset }] },
    };
  });
  return animation;
}
