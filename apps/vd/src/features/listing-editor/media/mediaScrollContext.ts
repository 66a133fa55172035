import { createContext, useContext } from 'react';
import type { ScrollView } from 'react-native';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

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
