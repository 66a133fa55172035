/*
 * Draws one review: title and rating on the left, the date on the right, the text beneath. It
 * accepts a whole ReviewItem spread into its props, and takes the id out so that it does not reach
 * the View as a native id.
 */
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Rating } from './Rating';

export interface ReviewItem {
  /**
   * Not drawn; the list turns it into text for its row keys.
   */
  id: string | number;
  title: string;
  date: string;
  reviewText: string;
  /** Out of five. */
  rating: number;
}

/**
 * Built from the theme's spacing, so it cannot be a constant. The headline may shrink, which lets
 * a long title wrap instead of pushing the date out.
 */
const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    review: { gap: spacing('x3') },
    header: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing('x3') },
    headline: { flexShrink: 1, gap: spacing('x1') },
  }),
);

/** A review of the agent, in full. */
export function FeaturedReviewItem({
  title,
  date,
  reviewText,
  rating,
  id: _,
  style,
  ...view
}: Omit<ReviewItem, 'id'> & Omit<ViewProps, 'id'> & { id?: ReviewItem['id'] }) {
  const styles = stylesOf(useTessel());
  return (
    <View {...view} style={[styles.review, style]}>
      <View style={styles.header}>
        <View style={styles.headline}>
          <Text typography="label/s">{title}</Text>
          <Rating value={rating} />
        </View>
        <Text typography="caption/xs" color="text/active/secondary">
          {date}
        </Text>
      </View>
      <Text typography="body/xs">{reviewText}</Text>
    </View>
  );
}
