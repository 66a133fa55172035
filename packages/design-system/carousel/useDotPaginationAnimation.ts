import { useEffect } from 'react';
import {
  Extrapolation,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useCarousel } from './CarouselContext';
import {
  DOT_EXPAND_SCALE,
  DOT_ITEM_WIDTH,
  DOT_SIZE_ANIMATION_DURATION,
  DOT_SWITCH_ANIMATION_DURATION,
  DotSize,
  MAX_VISIBLE_DOTS,
  PROGRESS_ANIMATION_DURATION,
} from './constants';

/** How much wider than its slot the dot of the running page becomes. */
const WIDENING = DotSize.Regular * DOT_EXPAND_SCALE - DotSize.Regular * 2;

/** Moves the dots with the page and keeps the time of an autoplaying carousel. */
export function useDotPaginationAnimation() {
  const {
    currentIndex,
    totalCount,
    goToNext,
    loop,
    autoplay,
    autoplayDuration = PROGRESS_ANIMATION_DURATION,
    isAutoplayInterrupted,
  } = useCarousel();
  const isLast = currentIndex === totalCount - 1;
  const isRunning = autoplay && !isAutoplayInterrupted && (loop || !isLast);

  const progress = useSharedValue(currentIndex);
  const stretch = useSharedValue(currentIndex);
  const swipe = useSharedValue(currentIndex);
  const scrollOffset = useSharedValue(0);

  useEffect(() => {
    const isJump = currentIndex === 0 || (loop && isLast);
    swipe.value = withTiming(currentIndex, { duration: isJump ? 0 : DOT_SIZE_ANIMATION_DURATION });
  }, [currentIndex, isLast, loop, swipe]);

  useEffect(() => {
    if (totalCount <= MAX_VISIBLE_DOTS) return;
    const firstVisible = Math.min(Math.max(0, currentIndex - 3), totalCount - MAX_VISIBLE_DOTS);
    scrollOffset.value = withTiming(-DOT_ITEM_WIDTH * firstVisible, {
      duration: DOT_SIZE_ANIMATION_DURATION,
    });
  }, [currentIndex, totalCount, scrollOffset]);

  useEffect(() => {
    progress.value = currentIndex;
    stretch.value = currentIndex;
    if (!isRunning) return;
    progress.value = withTiming(currentIndex + 1, {
      duration: autoplayDuration,
      // It shows the time that is left, which passes for everyone.
      reduceMotion: ReduceMotion.Never,
    });
    stretch.value = withTiming(currentIndex + 1, { duration: DOT_SWITCH_ANIMATION_DURATION });
    const turn = setTimeout(goToNext, autoplayDuration);
    return () => clearTimeout(turn);
  }, [isRunning, currentIndex, autoplayDuration, goToNext, progress, stretch]);

  const viewport = useAnimatedStyle(() => ({
    width:
      DOT_ITEM_WIDTH * MAX_VISIBLE_DOTS +
      interpolate(stretch.value - currentIndex, [0, 1, 2], [0, WIDENING, 0], Extrapolation.CLAMP),
  }));

  return { progress, stretch, swipe, scrollOffset, viewport };
}
