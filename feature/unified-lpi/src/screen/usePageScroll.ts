import { useCallback, useState } from 'react';
import { Dimensions, type LayoutChangeEvent, type View } from 'react-native';

import type Animated from 'react-native-reanimated';
import {
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import type { Side } from './PageContext';

/** For what is said about an element, beside it. */
const ROOM = 260;

const measured =
  (target: SharedValue<number>, measure: 'height' | 'y') =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    target.value = nativeEvent.layout[measure];
  };

/**
 * Follows the page on the UI thread. React hears only when the page's header leaves and comes back,
 * since then the sticky one takes touches or no longer does.
 */
export function usePageScroll() {
  const page = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const stickyHeaderHeight = useSharedValue(0);
  const tabsY = useSharedValue(0);
  const [isStickyInteractive, setStickyInteractive] = useState(false);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.value = contentOffset.y;
  });
  const isScrolledPast = useDerivedValue(
    () => headerHeight.value > 0 && scrollY.value >= headerHeight.value,
  );
  useAnimatedReaction(
    () => isScrolledPast.value,
    (isPast, wasPast) => {
      if (isPast !== wasPast) scheduleOnRN(setStickyInteractive, isPast);
    },
  );

  const scrollToTabs = useCallback(
    () =>
      scheduleOnUI(() => {
        'worklet';
        scrollTo(page, 0, Math.max(0, tabsY.value - stickyHeaderHeight.value), true);
      }),
    [page, tabsY, stickyHeaderHeight],
  );

  const reveal = useCallback(
    (element: View, side: Side) =>
      element.measure((_left, _top, _width, height, _x, y) => {
        const distance =
          side === 'above' ? y - ROOM : y + height + ROOM - Dimensions.get('window').height;
        page.current?.scrollTo({ y: Math.max(0, scrollY.value + distance), animated: false });
      }),
    [page, scrollY],
  );

  return {
    page,
    reveal,
    onScroll,
    isScrolledPast,
    isStickyInteractive,
    scrollToTabs,
    onHeaderLayout: measured(headerHeight, 'height'),
    onStickyHeaderLayout: measured(stickyHeaderHeight, 'height'),
    onTabsLayout: measured(tabsY, 'y'),
  };
}
