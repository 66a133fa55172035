/*
 * Shows the carousel with each kind of control: dots, dots of many pages, dots during autoplay, a
 * counter and arrow buttons. The specimens all go through Slides, which draws numbered, coloured
 * pages of a fixed width.
 */
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import type { ColorToken } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselProps } from './Carousel';
import { ArrowButtonType } from './constants';

/**
 * Chosen by the remainder: page 1 takes the second fill, page 4 the first and page 5 the second
 * again.
 */
const fills: ColorToken[] = [
  'fill/charts/lightblue',
  'fill/charts/lightgold',
  'fill/charts/lightpurple',
  'fill/charts/lightorange',
];
const pages = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/**
 * The type leaves out width and renderItem, so these stay as set here, while swipeable can be
 * overridden by the props spread last.
 */
const Slides = (props: Omit<CarouselProps<number>, 'renderItem' | 'width'>) => (
  <Carousel
    width={358}
    swipeable
    renderItem={({ item }) => (
      <Surface backgroundColor={fills[item % fills.length]} style={styles.slide}>
        <Text typography="title/s">{item}</Text>
      </Surface>
    )}
    {...props}
  />
);

export const Dots = () => (
  <Slides data={pages(5)}>
    <Carousel.DotPagination style={styles.dots} />
  </Slides>
);

/**
 * Ten pages do not fit the window of dots, and starting at index 5 leaves small dots at both of
 * its edges.
 */
export const DarkDotsOfMany = () => (
  <Slides data={pages(10)} initialScrollIndex={5}>
    <Carousel.DotPagination isDark style={styles.dots} />
  </Slides>
);

export const Autoplay = () => (
  <Slides data={pages(4)} autoplay loop>
    <Carousel.DotPagination isDark withBlur style={styles.dots} />
  </Slides>
);

export const Counter = () => (
  <Slides data={pages(3)}>
    <Carousel.ButtonPagination
      formatPageCounter={({ currentPage, totalCount }) => `${currentPage} of ${totalCount}`}
    />
  </Slides>
);

/**
 * The second row, with isDark, lies beneath the first at a top of 84, still within the slide's
 * height of 140.
 */
export const Arrows = () => (
  <Slides data={pages(3)}>
    {[false, true].map((isDark) => (
      <View key={String(isDark)} style={[styles.arrows, { top: isDark ? 84 : 16 }]}>
        <Carousel.ArrowButton direction="left" isDark={isDark} />
        {Object.values(ArrowButtonType).map((type) => (
          <Carousel.ArrowButton key={type} direction="right" type={type} isDark={isDark} />
        ))}
      </View>
    ))}
  </Slides>
);

const styles = StyleSheet.create({
  slide: { height: 140, alignItems: 'center', justifyContent: 'center' },
  dots: { position: 'absolute', bottom: 16 },
  arrows: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
