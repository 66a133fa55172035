import { Children, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { PagerProps } from './Pager';

export function Pager({
  ref,
  initialPage = 0,
  scrollEnabled = true,
  onPageSelected,
  style,
  testID,
  children,
}: PagerProps) {
  const scroll = useRef<ScrollView>(null);
  const page = useRef(initialPage);
  const [width, setWidth] = useState(0);

  const show = (next: number, animated: boolean) =>
    scroll.current?.scrollTo({ x: next * width, animated });

  useImperativeHandle(ref, () => ({
    setPage: (next) => show(next, true),
    setPageWithoutAnimation: (next) => show(next, false),
  }));

  // Another width moves the pages; the one on show stays.
  useEffect(() => {
    scroll.current?.scrollTo({ x: page.current * width, animated: false });
  }, [width]);

  return (
    <ScrollView
      ref={scroll}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEnabled={scrollEnabled}
      style={style}
      testID={testID}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => {
        const position = nativeEvent.contentOffset.x / width;
        const next = Math.round(position);
        if (next === page.current || Math.abs(position - next) > 0.01) return;
        page.current = next;
        onPageSelected?.(page.current);
      }}
    >
      {Children.map(children, (child) => (
        <View style={{ width }}>{child}</View>
      ))}
    </ScrollView>
  );
}
