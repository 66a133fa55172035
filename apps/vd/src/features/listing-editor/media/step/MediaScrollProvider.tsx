import { type PropsWithChildren, useMemo } from 'react';
import type { ScrollView } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { mediaScrollContext } from '../mediaScrollContext';

/** Scrolls the media step, also while an item is dragged to its edge. */
export function MediaScrollProvider({ children }: PropsWithChildren) {
  const scrollRef = useAnimatedRef<ScrollView>();
  const scrollValue = useScrollOffset(scrollRef);
  const scroll = useMemo(() => ({ scrollRef, scrollValue }), [scrollRef, scrollValue]);
  return (
    <mediaScrollContext.Provider value={scroll}>
      <Animated.ScrollView ref={scrollRef} scrollEventThrottle={16}>
        {children}
      </Animated.ScrollView>
    </mediaScrollContext.Provider>
  );
}
