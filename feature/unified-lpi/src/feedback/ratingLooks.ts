import type { ColorToken } from '@tessel/theme';
import type { StyleProp, ViewStyle } from 'react-native';
import type { FeedbackRating } from '../constants';

/** What the comment is asked for. */
export const getPlaceholder = (rating: FeedbackRating | undefined, t: (key: string) => string) =>
  t(rating ? `lpi.feedback_modal.rating.${rating}` : 'lpi.feedback_modal.share_thoughts');

export const getRatingButtonStyle = (
  own: FeedbackRating,
  chosen: FeedbackRating | undefined,
  styles: Record<'rating' | 'chosen', ViewStyle>,
): StyleProp<ViewStyle> => [styles.rating, own === chosen && styles.chosen];

export const getIconColor = (own: FeedbackRating, chosen?: FeedbackRating): ColorToken =>
  own === chosen ? 'icon/active/primary' : 'icon/active/secondary';
