/*
 * Draws a row with a chevron at either side of a text that tells the page on show. Each chevron
 * turns the page through useTurn; the new index comes back through the context and renders the
 * text anew.
 */
import { Icon } from '@tessel/icon';
import { ChevronLeftSmallOutline, ChevronRightSmallOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { useCarousel } from './CarouselContext';
import { type Direction, useTurn } from './useTurn';

export type ButtonPaginationProps = ViewProps & {
  /** The counter's text; the first page is 1. */
  formatPageCounter: (pages: { currentPage: number; totalCount: number }) => string;
};

/**
 * The disabled flag from useTurn both blocks the press and picks the icon's colour. A chevron that
 * leads nowhere stays in place, so the text between the two does not shift.
 */
function Chevron({ direction }: { direction: Direction }) {
  const turn = useTurn(direction);
  return (
    <Pressable accessibilityRole="button" {...turn} style={styles.chevron}>
      <Icon
        icon={direction === 'left' ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
        width={20}
        height={20}
        color={turn.disabled ? 'icon/inactive/primary' : 'icon/active/secondary'}
      />
    </Pressable>
  );
}

/**
 * The index counts from 0 and the counter from 1: with three pages, index 2 gives a currentPage of
 * 3 and a totalCount of 3.
 */
export function ButtonPagination({ formatPageCounter, style, ...row }: ButtonPaginationProps) {
  const { currentIndex, totalCount } = useCarousel();
  return (
    <View {...row} style={[styles.row, style]}>
      <Chevron direction="left" />
      <Text
        typography="body/xs"
        color="text/active/secondary"
        style={{ marginHorizontal: useTessel().spacing('x5') }}
      >
        {formatPageCounter({ currentPage: currentIndex + 1, totalCount })}
      </Text>
      <Chevron direction="right" />
    </View>
  );
}
ButtonPagination.displayName = 'Carousel.ButtonPagination';

const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  chevron: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
