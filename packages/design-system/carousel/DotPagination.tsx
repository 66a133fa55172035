/*
 * Draws the row of dots and the background behind it. calculateDotStates gives each page's dot its
 * type and size, and useDotPaginationAnimation supplies the shared values that move the row and
 * the dots between pages. A new page in the context leads to new states and a render, while the
 * frames in between run on the shared values alone.
 */
import { type ColorToken, useTessel } from '@tessel/theme';
import { useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Blur } from './Blur';
import { useCarousel } from './CarouselContext';
import { calculateDotStates } from './calculateDotStates';
import { MAX_VISIBLE_DOTS } from './constants';
import { Dot } from './Dot';
import { useDotPaginationAnimation } from './useDotPaginationAnimation';

export type DotPaginationProps = ViewProps & { isDark?: boolean; withBlur?: boolean };

/**
 * Blur goes first, so isDark then has no say in the background, though it still chooses the dots'
 * colour.
 */
function backgroundColor(isDark: boolean, withBlur: boolean): ColorToken {
  if (withBlur) return 'fill/transparency/primary';
  return isDark ? 'fill/neutral/primary' : 'fill/overlay';
}

/** One dot for each page, seven at a time. During autoplay it also turns the pages. */
export function DotPagination({
  isDark = false,
  withBlur = false,
  style,
  ...container
}: DotPaginationProps) {
  const { currentIndex, totalCount, autoplay, isAutoplayInterrupted } = useCarousel();
  const { borderRadius, color, spacing } = useTessel();
  const { progress, stretch, swipe, scrollOffset, viewport } = useDotPaginationAnimation();
  // While a finger is on the pages, the filling bar gives way to a plain dot.
  const isAutoplaying = autoplay && !isAutoplayInterrupted;

  const states = useMemo(
    () => calculateDotStates(totalCount, currentIndex),
    [totalCount, currentIndex],
  );
  // The elements are reused until one of these values changes, which spares the dots other renders
  // of the row. The key is passed by itself because React warns about one within spread props.
  const dots = useMemo(
    () =>
      states.map(({ key, ...dot }) => (
        <Dot
          key={key}
          {...dot}
          progress={progress}
          stretch={stretch}
          swipe={swipe}
          isAutoplaying={isAutoplaying}
          isDark={isDark}
        />
      )),
    [states, progress, stretch, swipe, isAutoplaying, isDark],
  );

  const shifted = useAnimatedStyle(() => ({ transform: [{ translateX: scrollOffset.value }] }));
  // The bar needs more room at the rounded end of the row. With three pages the left side is wider
  // at index 0, the right at index 2 and neither at index 1.
  const sidePadding = (page: number) =>
    isAutoplaying && currentIndex === page ? spacing('x2') : spacing('x1') / 2;

  // A row that fits is simply centred; a longer one slides within a viewport that cuts off the
  // dots outside.
  return (
    <View
      {...container}
      style={[
        styles.container,
        {
          paddingLeft: sidePadding(0),
          paddingRight: sidePadding(totalCount - 1),
          borderRadius: borderRadius('full'),
          backgroundColor: color(backgroundColor(isDark, withBlur)),
        },
        style,
      ]}
    >
      {withBlur && <Blur />}
      {totalCount > MAX_VISIBLE_DOTS ? (
        <Animated.View style={[styles.viewport, viewport]}>
          <Animated.View style={[styles.row, shifted]}>{dots}</Animated.View>
        </Animated.View>
      ) : (
        <View style={[styles.row, styles.centered]}>{dots}</View>
      )}
    </View>
  );
}
DotPagination.displayName = 'Carousel.DotPagination';

const styles = StyleSheet.create({
  container: { alignSelf: 'center', overflow: 'hidden' },
  viewport: { height: 20, alignSelf: 'center', overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', height: 20 },
  centered: { justifyContent: 'center' },
});
