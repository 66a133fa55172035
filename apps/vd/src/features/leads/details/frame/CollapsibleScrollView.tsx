import { useMemo } from 'react';
import { Animated, type ScrollViewProps } from 'react-native';

interface Props extends ScrollViewProps {
  /** No scroll ends between the top and the end of the header. */
  headerHeight: number;
  /** Follows how far the content is scrolled. */
  animatedScrollY: Animated.Value;
}

/** Scrolls beneath a header that collapses. */
export function CollapsibleScrollView({ headerHeight, animatedScrollY, ...scrollView }: Props) {
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: animatedScrollY } } }], {
        useNativeDriver: false,
      }),
    [animatedScrollY],
  );
  return (
    <Animated.ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      snapToOffsets={[headerHeight]}
      snapToEnd={false}
      decelerationRate="fast"
      {...scrollView}
    />
  );
}
