import type { FormScrollViewRef } from '@platform/form-scroll-view';
import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

interface Place {
  layoutMeasurement: { height: number };
  contentOffset: { y: number };
  contentSize: { height: number };
  /** The height of the footer. */
  paddingHeight: number;
}

/** Whether the agent has read on to the end, or to what the footer is high before it. */
export const isShowExpandedContent = ({
  layoutMeasurement,
  contentOffset,
  contentSize,
  paddingHeight,
}: Place) => layoutMeasurement.height + contentOffset.y >= contentSize.height - paddingHeight;

/** Lets a footer say more once the agent has read the page above it. */
export function useExpandingFooter() {
  const scrollView = useRef<FormScrollViewRef>(null);
  const place = useRef<Place>({
    layoutMeasurement: { height: 0 },
    contentOffset: { y: 0 },
    contentSize: { height: Infinity },
    paddingHeight: 0,
  });
  const [isExpanded, setExpanded] = useState(false);
  const move = (change: Partial<Place>) => {
    Object.assign(place.current, change);
    setExpanded(isShowExpandedContent(place.current));
  };

  return {
    scrollView,
    scrollProps: {
      ref: scrollView,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) =>
        move({ layoutMeasurement, contentOffset, contentSize }),
      // A page that fits is never scrolled.
      onLayout: ({ nativeEvent: { layout } }) => move({ layoutMeasurement: layout }),
      onContentSizeChange: (_, height) => move({ contentSize: { height } }),
    } satisfies ScrollViewProps & { ref: typeof scrollView },
    footerProps: {
      isExpanded,
      getHeightFooter: (paddingHeight: number) => move({ paddingHeight }),
      onPressCollapsed: () => scrollView.current?.scrollToEnd(),
    },
  };
}
