import { useCarousel } from './CarouselContext';

export type Direction = 'left' | 'right';

/** What a control needs to go to the page before or after. */
export function useTurn(direction: Direction) {
  const { currentIndex, totalCount, goToNext, goToPrev, loop } = useCarousel();
  return direction === 'left'
    ? { 'aria-label': 'Previous page', onPress: goToPrev, disabled: !loop && currentIndex === 0 }
    : {
        'aria-label': 'Next page',
        onPress: goToNext,
        disabled: !loop && currentIndex >= totalCount - 1,
      };
}
