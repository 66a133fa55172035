/*
 * Lets a user rate the insights with a thumb, add a comment and send both. The draft and the
 * result of posting live in shared state, not in the component, so they outlast the form when it
 * unmounts. send posts through an atom and then reads the store again, because by the time the
 * answer arrives the form may be closed or another listing open. A failure shows inside the form
 * while it is open and as a toast once it is closed.
 */
import { useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useSetAtom, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { FeedbackRating } from '../constants';
import {
  postFeedbackActionAtom,
  postFeedbackResultAtom,
  showFeedbackModalAtom,
  useUnifiedLPINavigation,
  useUnifiedLPIUIState,
  visitAtom,
} from '../state';
import { Toast } from '../toast/Toast';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { getIconColor, getPlaceholder, getRatingButtonStyle } from './ratingLooks';

/**
 * Enforced by the input and shown in the counter. Both go by the text as typed, while spaces at
 * the ends are trimmed only on sending.
 */
const LONGEST_COMMENT = 500;
/**
 * Used as both minimum and maximum, so the box keeps its height however long the comment gets.
 */
const COMMENT_HEIGHT = 84;

/**
 * The order is that of the buttons on screen. Each rating's value also ends the translation key of
 * its label, so a new rating needs a matching text.
 */
const ratings = [
  { rating: FeedbackRating.Positive, icon: ThumbsUpOutline },
  { rating: FeedbackRating.Negative, icon: ThumbsDownOutline },
];

/**
 * focused holds only the colour that changes and must come after comment in the style array to win
 * over it.
 */
const stylesOf = oncePerTheme(({ borderRadius, color, formsBorderRadius, spacing, typography }) =>
  StyleSheet.create({
    form: {
      gap: spacing('x4'),
      padding: spacing('x4'),
      paddingBottom: spacing('x3'),
    },
    centred: { textAlign: 'center' },
    ratings: { flexDirection: 'row', justifyContent: 'center', gap: spacing('x4') },
    rating: {
      width: spacing('x12'),
      height: spacing('x12'),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: borderRadius('full'),
      borderColor: color('icon/active/secondary'),
    },
    chosen: {
      borderWidth: 2,
      borderColor: color('icon/active/primary'),
      backgroundColor: color('fill/hover/secondary'),
    },
    comment: {
      ...typography('body/xs'),
      minHeight: COMMENT_HEIGHT,
      maxHeight: COMMENT_HEIGHT,
      padding: spacing('x3'),
      textAlignVertical: 'top',
      color: color('text/active/primary'),
      borderWidth: 1,
      borderRadius: borderRadius(formsBorderRadius()),
      borderColor: color('border/active/primary'),
      // The border shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    focused: { borderColor: color('border/active/tertiary') },
    counter: { textAlign: 'right' },
  }),
);

export function FeedbackForm({ onSent }: { onSent: () => void }) {
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { feedback, setFeedback, postFeedbackResult } = useUnifiedLPIUIState();
  const { postFeedback } = useUnifiedLPINavigation();
  // Gives send and the cleanup the values of the moment they run. Values from hooks would be those
  // of the render in which the function was made.
  const store = useStore();
  const post = useSetAtom(postFeedbackActionAtom);
  const [isFocused, setFocused] = useState(false);
  const { rating, comment } = feedback;

  // A failure is told once, and not when the sheet opens again. What is being sent goes on.
  useEffect(
    () => () => {
      // Runs on unmounting, as store and post are stable. Posting null clears the last result;
      // during loading that is skipped, so that the pending send can still report its own end.
      if (store.get(postFeedbackResultAtom)?.status !== 'loading') post(null);
    },
    [store, post],
  );

  const send = async () => {
    // Remembered before the wait, to be compared with the current visit after it.
    const visit = store.get(visitAtom);
    // Only the posted copy is trimmed; the draft in the input stays as typed, so nothing changes
    // under the user if sending fails.
    const outcome = await post({ rating, comment: comment.trim() });
    // Another listing may be open by now.
    if (!outcome || store.get(visitAtom) !== visit) return;
    if (outcome.status === 'success') {
      // Optional, as the surrounding navigation may offer no handler. It receives the draft from
      // the render in which send was pressed, with the comment untrimmed.
      postFeedback?.(feedback);
      // Drops the rating along with the comment, which disables the button until a new one is
      // chosen. This happens only on success, so a failed draft can be sent again.
      setFeedback({ comment: '' });
      onSent();
      Toast.show({ type: 'success', text: t('feedback.thanks') });
    } else if (!store.get(showFeedbackModalAtom)) {
      // The form is closed and can't show its alert, so a toast tells the failure instead.
      // Clearing the result keeps the alert from appearing when the form opens again. While the
      // modal is open this branch is skipped and the alert does the telling.
      post(null);
      Toast.show({ type: 'neutral', text: t('feedback.not_sent') });
    }
  };

  return (
    <View style={styles.form}>
      <Text typography="label/m" style={styles.centred}>
        {t('feedback.question')}
      </Text>
      <View style={styles.ratings}>
        {ratings.map(({ rating: own, icon }) => (
          <Pressable
            key={own}
            accessibilityRole="button"
            aria-label={t(`feedback.${own}`)}
            aria-selected={own === rating}
            onPress={() => setFeedback({ ...feedback, rating: own })}
            style={getRatingButtonStyle(own, rating, styles)}
          >
            <Icon icon={icon} color={getIconColor(own, rating)} />
          </Pressable>
        ))}
      </View>
      <View>
        <TextInput
          multiline
          aria-label={t('lpi.feedback_modal.share_thoughts')}
          placeholder={getPlaceholder(rating, t)}
          placeholderTextColor={tessel.color('text/inactive/primary')}
          maxLength={LONGEST_COMMENT}
          value={comment}
          onChangeText={(text) => setFeedback({ ...feedback, comment: text })}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={[styles.comment, isFocused && styles.focused]}
        />
        <Text typography="body/xxs" color="text/active/secondary" style={styles.counter}>
          {`${comment.length}/${LONGEST_COMMENT}`}
        </Text>
      </View>
      {postFeedbackResult?.status === 'failure' && (
        <Text typography="body/xs" color="text/error/primary" role="alert">
          {t('feedback.failed')}
        </Text>
      )}
      <Button disabled={!rating} loading={postFeedbackResult?.status === 'loading'} onPress={send}>
        <Button.Text>{t('feedback.send')}</Button.Text>
      </Button>
    </View>
  );
}
