import { useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
} from 'react-native';
import {
  ARROW_SCROLL_DISTANCE,
  getMaxScrollDistance,
  getTranslateX,
  OFFSET_X_BEFORE_ARROW_APPEARS,
} from './tabGeometry';

/** Keeps a strip of the given width scrolled to `scrollAmount`, and scrolls it further by hand. */
export function useStripScroll(width: number, scrollAmount: number) {
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [scrolled] = useState(() => new Animated.Value(0));
  const [contentWidth, setContentWidth] = useState(0);
  const [isPastStart, setPastStart] = useState(false);
  const [isNearEnd, setNearEnd] = useState(false);
  const furthest = Math.max(getMaxScrollDistance(contentWidth, width), 0);

  // In a browser, a strip on a covered page has no width and does not move: it has to catch up.
  useEffect(() => {
    if (width > 0) strip.current?.scrollTo({ x: scrollAmount, animated: true });
  }, [scrollAmount, width]);

  // Hears of every frame, but renders only when an arrow comes or goes.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const ahead = contentSize.width - layoutMeasurement.width - contentOffset.x;
    offset.current = contentOffset.x;
    setPastStart(contentOffset.x > OFFSET_X_BEFORE_ARROW_APPEARS);
    setNearEnd(ahead <= OFFSET_X_BEFORE_ARROW_APPEARS);
  };
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
      useNativeDriver: Platform.OS !== 'web',
      listener: follow,
    }),
  );

  const scrollBy = (distance: number) => () =>
    strip.current?.scrollTo({
      x: Math.min(Math.max(offset.current + distance, 0), furthest),
      animated: true,
    });

  return {
    hasMoreLeft: isPastStart,
    hasMoreRight: furthest > OFFSET_X_BEFORE_ARROW_APPEARS && !isNearEnd,
    scrollLeft: scrollBy(-ARROW_SCROLL_DISTANCE),
    scrollRight: scrollBy(ARROW_SCROLL_DISTANCE),
    /** Moves what is drawn over the strip along with it. */
    translateX: useMemo(() => getTranslateX(scrolled, furthest), [scrolled, furthest]),
    scrollView: { ref: strip, onScroll, onContentSizeChange: setContentWidth },
  };
}
