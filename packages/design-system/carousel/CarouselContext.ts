import { createContext, type RefObject, useContext } from 'react';
import type { View } from 'react-native';

export type CarouselState = {
  currentIndex: number;
  totalCount: number;
  goTo: (page: number) => void;
  /** The same function while the page stays, so that no render starts its time anew. */
  goToNext: () => void;
  goToPrev: () => void;
  loop: boolean;
  autoplay: boolean;
  /** How long a page is shown, in milliseconds. */
  autoplayDuration?: number;
  isAutoplayInterrupted: boolean;
  /** What lies beneath the controls, for those that blur it. */
  pages: RefObject<View | null>;
};

export const CarouselContext = createContext<CarouselState | undefined>(undefined);

export function useCarousel() {
  const carousel = useContext(CarouselContext);
  if (!carousel) throw new Error('useCarousel must be used within a <Carousel> component.');
  return carousel;
}
