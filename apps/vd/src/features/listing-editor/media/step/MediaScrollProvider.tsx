import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import type { ScrollView } from 'react-native';
import Animated, {
  type AnimatedRef,
  type SharedValue,
  useAnimatedRef,
  useScrollOffset,
} from 'react-native-reanimated';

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

interface MediaScroll {
  scrollRef: AnimatedRef<ScrollView>;
  /** How far the media of a listing are scrolled. */
  scrollValue: SharedValue<number>;
}

export const mediaScrollContext = createContext<MediaScroll | undefined>(undefined);

export function useMediaScreenScroll() {
  const scroll = useContext(mediaScrollContext);
  if (!scroll) {
    throw new Error('useMediaScreenScroll must be used within a mediaScrollContext.Provider.');
  }
  return scroll;
}
