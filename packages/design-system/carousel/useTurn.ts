import { useLabels } from '@tessel/labels';
import { useCarousel } from './CarouselContext';

export type Direction = 'left' | 'right';

/** What a control needs to go to the page before or after. */
export function useTurn(direction: Direction) {
  const { currentIndex, totalCount, goToNext, goToPrev, loop } = useCarousel();
  const { nextPage, previousPage } = useLabels();
  return direction === 'left'
    ? { 'aria-label': previousPage, onPress: goToPrev, disabled: !loop && currentIndex === 0 }
    : {
        'aria-label': nextPage,
        onPress: goToNext,
        disabled: !loop && currentIndex >= totalCount - 1,
      };
}
