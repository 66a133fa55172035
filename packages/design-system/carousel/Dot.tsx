/*
 * Draws the dot of one page, either as a button that leads to that page or, for the current page
 * during autoplay, as a bar that fills. The shared values for swipe and time are handed in from
 * outside; the dot itself owns just its diameter, which follows the size it is given.
 */
import { useLabels } from '@tessel/labels';
import { useTessel } from '@tessel/theme';
import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { AnimatedDot } from './AnimatedDot';
import { useCarousel } from './CarouselContext';
import { DOT_ITEM_WIDTH, DOT_SIZE_ANIMATION_DURATION, type DotSize, DotType } from './constants';

type DotProps = {
  type: DotType;
  size: DotSize;
  pageIndex: number;
  isAutoplaying: boolean;
  progress: SharedValue<number>;
  stretch: SharedValue<number>;
  swipe: SharedValue<number>;
  isDark: boolean;
};

export function Dot({
  type,
  size,
  pageIndex,
  isAutoplaying,
  progress,
  stretch,
  swipe,
  isDark,
}: DotProps) {
  const { goTo, loop, totalCount } = useCarousel();
  const { borderRadius, color, spacing } = useTessel();
  const labels = useLabels();
  const activeColor = color(isDark ? 'icon/active/primary' : 'icon/active/tertiary');
  const inactiveColor = color('icon/inactive/tertiary');
  const isActive = type === DotType.Active;

  const diameter = useSharedValue<number>(size);
  // A new size is approached gradually; on the first run the value is already there and nothing
  // moves.
  useEffect(() => {
    diameter.value = withTiming(size, { duration: DOT_SIZE_ANIMATION_DURATION });
  }, [diameter, size]);

  // At a swipe of 2.25, dot 2 has gone a quarter of the way to the inactive colour and dot 3 is
  // three quarters away from the active one.
  const dot = useAnimatedStyle(() => ({
    width: diameter.value,
    height: diameter.value,
    backgroundColor: interpolateColor(
      Math.abs(swipe.value - pageIndex),
      [0, 1],
      [activeColor, inactiveColor],
    ),
  }));

  // Without a loop the last page does not give way, so with three pages index 2 stays a plain dot.
  // The hooks must stay above this return, as they have to run in every render.
  if (isActive && isAutoplaying && (loop || pageIndex < totalCount - 1)) {
    return (
      <AnimatedDot
        config={{ size, type }}
        index={pageIndex}
        activeColor={activeColor}
        inactiveColor={inactiveColor}
        borderRadius={size / 2}
        progress={progress}
        stretch={stretch}
      />
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={`${labels.page} ${pageIndex + 1}`}
      disabled={isActive}
      hitSlop={spacing('x2')}
      onPress={() => goTo(pageIndex)}
      style={styles.slot}
    >
      <Animated.View style={[{ borderRadius: borderRadius('xsmall') }, dot]} />
    </Pressable>
  );
}

/**
 * The slot's width is fixed, so a dot that grows or shrinks does not push its neighbours.
 */
const styles = StyleSheet.create({
  slot: {
    width: DOT_ITEM_WIDTH,
    height: DOT_ITEM_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
