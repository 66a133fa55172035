/*
 * Shows a horizontal list of pages and shares the current one with the controls passed as
 * children. usePaging holds the index: the list reports its scrolling to it, the controls call its
 * functions through the context, and the new index comes back to both. Touches and drags are
 * tracked here and interrupt autoplay. In a loop pages are repeated at both ends, so a place in
 * the list is not the same as a page's index.
 */
import { withStaticProperties } from '@tessel/theme';
import { BlurTargetView } from 'expo-blur';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewProps } from 'react-native';
import { ArrowButton } from './ArrowButton';
import { ButtonPagination } from './ButtonPagination';
import { CarouselContext } from './CarouselContext';
import { DotPagination } from './DotPagination';
import { usePaging } from './usePaging';

export type CarouselProps<Item> = ViewProps & {
  data: Item[];
  /**
   * isShown is true for the current page and, in a loop, for its copy too.
   */
  renderItem: (page: { item: Item; isShown: boolean }) => ReactNode;
  /** The width of a page. */
  width: number;
  swipeable?: boolean;
  /** Whether the pages turn by themselves. The dot pagination keeps the time. */
  autoplay?: boolean;
  /** How long each is shown, in milliseconds. */
  autoplayDuration?: number;
  /** Whether the first page follows the last. */
  loop?: boolean;
  /**
   * An index into data, counted from 0 and without the copies.
   */
  initialScrollIndex?: number;
  /** Drawn over the pages. */
  children?: ReactNode;
};

function CarouselPager<Item>({
  data,
  renderItem,
  width,
  swipeable = false,
  autoplay = false,
  autoplayDuration,
  loop = false,
  initialScrollIndex = 0,
  style,
  children,
  testID = 'tessel-carousel',
  ...view
}: CarouselProps<Item>) {
  const totalCount = data.length;
  const { list, copies, currentIndex, goTo, goToNext, goToPrev, followList, release } = usePaging({
    totalCount,
    width,
    initialIndex: initialScrollIndex,
    loop,
  });
  // With three pages and one copy at each end, place 0 gives (0 - 1 + 3) % 3 = 2, the last page,
  // and place 4 gives 0, the first.
  const isShown = (place: number) => (place - copies + totalCount) % totalCount === currentIndex;
  const pages = useRef<View>(null);
  const [isTouched, setTouched] = useState(false);
  const [isDragged, setDragged] = useState(false);
  // A list that takes over a gesture may cancel the touch while the finger still drags, so either
  // flag is enough.
  const isAutoplayInterrupted = isTouched || isDragged;

  // Keeps its identity while none of the listed values change, so a render of the owner does not
  // by itself reach the context's readers. The ref needs no entry, as it stays the same object.
  const carousel = useMemo(
    () => ({
      currentIndex,
      totalCount,
      goTo,
      goToNext,
      goToPrev,
      loop,
      autoplay,
      autoplayDuration,
      isAutoplayInterrupted,
      pages,
    }),
    [
      currentIndex,
      totalCount,
      goTo,
      goToNext,
      goToPrev,
      loop,
      autoplay,
      autoplayDuration,
      isAutoplayInterrupted,
    ],
  );

  // With one copy, pages a, b, c are listed as c, a, b, c, a; with none, both slices are empty.
  // Keys are places because an item can occur twice, and the fixed layout lets the list open at
  // its initial place without measuring the pages before it.
  return (
    <View {...view} testID={testID} style={[{ width }, style]}>
      <BlurTargetView ref={pages} style={styles.pages}>
        {/* A list is as tall as its pages, which a pager of the platform is not. */}
        <FlatList
          ref={list}
          data={[...data.slice(totalCount - copies), ...data, ...data.slice(0, copies)]}
          renderItem={({ item, index }) => (
            <View style={{ width }}>{renderItem({ item, isShown: isShown(index) })}</View>
          )}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
          initialScrollIndex={initialScrollIndex + copies}
          horizontal
          pagingEnabled
          scrollEnabled={swipeable}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followList}
          onTouchStart={() => {
            release();
            setTouched(true);
          }}
          onTouchEnd={() => setTouched(false)}
          onTouchCancel={() => setTouched(false)}
          onScrollBeginDrag={() => setDragged(true)}
          onScrollEndDrag={() => setDragged(false)}
        />
      </BlurTargetView>
      <CarouselContext value={carousel}>{children}</CarouselContext>
    </View>
  );
}
CarouselPager.displayName = 'Carousel';

/** Pages of which one is shown, with controls over or beneath them. */
export const Carousel = withStaticProperties(CarouselPager, {
  ButtonPagination,
  DotPagination,
  ArrowButton,
});

const styles = StyleSheet.create({ pages: { flexGrow: 1, flexShrink: 1 } });
