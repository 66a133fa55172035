/*
 * Shows a sheet in which the agent picks a thumb, may add a comment and sends both. The form keeps
 * the rating and the comment and hands them up; the modal sends them through useFeedback and keeps
 * the failure flag that the form displays. useFeedback runs the shared submit action, tracks
 * loading and tells the host of a success. It throws on a failure, and this is how the modal knows
 * not to call onSent. Visibility belongs to the parent, which acts on onClose and onSent.
 */
import { TitledSheet } from '@core/sheets/TitledSheet';
import { Button, RoundButton } from '@tessel/button';
import { ThumbsDownFill, ThumbsDownOutline, ThumbsUpFill, ThumbsUpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listingOverviewAgentIdAtom, submitFeedbackActionAtom } from '../atoms';
import { useListingOverviewContext } from '../ListingOverviewProvider';
import { useLocalize } from '../useLocalize';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onSent: () => void;
}

/** The sheet in which the agent rates the report. It stays open when sending has failed. */
export function FeedbackModal({ isVisible, onClose, onSent }: Props) {
  const { formatMessage } = useLocalize();
  const { loading, submitFeedback } = useFeedback();
  const [hasFailed, setFailed] = useState(false);

  const send = async (value: string, comment: string) => {
    // A new attempt starts without the message of the last one.
    setFailed(false);
    try {
      await submitFeedback(value, comment);
      // A failed outcome is thrown by submitFeedback and so skips this line.
      onSent();
    } catch {
      // The exception itself is dropped, as the form has one fixed message for every failure.
      setFailed(true);
    }
  };

  return (
    <TitledSheet
      isVisible={isVisible}
      title={formatMessage({ id: 'feedback_modal.title' })}
      onDismiss={() => {
        // This state outlives the closing of the sheet while the modal stays mounted, so an old
        // failure would show again at the next opening.
        setFailed(false);
        onClose();
      }}
    >
      <FeedbackForm isSending={loading} hasFailed={hasFailed} onSubmit={send} />
    </TitledSheet>
  );
}

/**
 * Measured against the comment as typed, before the spaces at its ends are trimmed for sending.
 */
const LONGEST_COMMENT = 500;

/** By the values that are sent. */
const ratings = {
  thumbsUp: {
    Icon: ThumbsUpOutline,
    ChosenIcon: ThumbsUpFill,
    placeholder: 'feedback_modal.rating.positive',
    label: 'feedback_modal.rating.good',
  },
  thumbsDown: {
    Icon: ThumbsDownOutline,
    ChosenIcon: ThumbsDownFill,
    placeholder: 'feedback_modal.rating.negative',
    label: 'feedback_modal.rating.bad',
  },
};
/**
 * The buttons, the placeholders and this type all follow the table's entries.
 * SubmitFeedbackUseCase, though, sends every key other than thumbsUp as DISLIKE.
 */
type Rating = keyof typeof ratings;

/**
 * The automatic left margin pushes the counter to the far end, whether or not a help text stands
 * before it.
 */
const stylesOf = oncePerTheme(({ spacing, color }) =>
  StyleSheet.create({
    form: { padding: spacing('x4'), gap: spacing('x4') },
    centred: { textAlign: 'center' },
    ratings: { flexDirection: 'row', justifyContent: 'center', gap: spacing('x4') },
    chosen: { borderWidth: 2, borderColor: color('border/active/primary') },
    comment: { minHeight: 96 },
    counter: { marginLeft: 'auto' },
  }),
);

interface FeedbackFormProps {
  isSending: boolean;
  hasFailed: boolean;
  /**
   * Gets a key of ratings and the trimmed comment, which may be empty.
   */
  onSubmit: (value: string, comment: string) => void;
}

function FeedbackForm({ isSending, hasFailed, onSubmit }: FeedbackFormProps) {
  const styles = stylesOf(useTessel());
  const { formatMessage } = useLocalize();
  // Undefined until a thumb is pressed, which keeps the submit button disabled. A press on the
  // other thumb replaces the choice; nothing clears it.
  const [rating, setRating] = useState<Rating>();
  const [comment, setComment] = useState('');

  // The thumbs appear in the order of the ratings table, and the cast is needed because
  // Object.keys is typed as plain strings. The placeholder changes with the chosen thumb. The
  // submit handler asks for the rating once more, since its type still allows undefined although
  // the button is disabled then.
  return (
    <View style={styles.form}>
      <Text typography="label/m" style={styles.centred}>
        {formatMessage({ id: 'feedback_modal.content.title' })}
      </Text>
      <View style={styles.ratings}>
        {(Object.keys(ratings) as Rating[]).map((value) => {
          const { Icon, ChosenIcon, label } = ratings[value];
          const isChosen = value === rating;
          return (
            <RoundButton
              key={value}
              aria-label={formatMessage({ id: label })}
              aria-selected={isChosen}
              onPress={() => setRating(value)}
              style={isChosen && styles.chosen}
            >
              {isChosen ? <ChosenIcon /> : <Icon />}
            </RoundButton>
          );
        })}
      </View>
      <TextField error={hasFailed} maxLength={LONGEST_COMMENT} currentLength={comment.length}>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            multiline
            value={comment}
            onChangeText={setComment}
            placeholder={formatMessage({
              id: rating ? ratings[rating].placeholder : 'feedback_modal.share_thoughts',
            })}
            style={styles.comment}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          {hasFailed && (
            <TextField.HelperLayout.HelpText>
              {formatMessage({ id: 'feedback_modal.failed' })}
            </TextField.HelperLayout.HelpText>
          )}
          <TextField.HelperLayout.Counter style={styles.counter} />
        </TextField.HelperLayout>
      </TextField>
      <Button
        disabled={!rating}
        loading={isSending}
        onPress={() => rating && onSubmit(rating, comment.trim())}
      >
        <Button.Text>{formatMessage({ id: 'feedback_modal.submit_feedback' })}</Button.Text>
      </Button>
    </View>
  );
}

/** Sends what the agent thinks of the report. The host says thanks. */
function useFeedback() {
  const { showFeedbackSuccess } = useListingOverviewContext();
  const agentId = useAtomValue(listingOverviewAgentIdAtom);
  const submit = useSetAtom(submitFeedbackActionAtom);
  const [loading, setLoading] = useState(false);

  // Whoever still waits then hears nothing more.
  useEffect(
    () => () => {
      // Runs in the cleanup, not on mounting: when the component goes away, or before the effect
      // runs again for another submit.
      submit(null);
    },
    [submit],
  );

  /** Rejects when the feedback was not taken. */
  async function submitFeedback(value: string, comment: string) {
    // Without a rating the promise resolves and nothing is sent, so the caller cannot tell this
    // from a success.
    if (!value) return;
    setLoading(true);
    try {
      const outcome = await submit({ agentId, value, comment });
      // The action returns a failure as a value; throwing its exception turns it into the
      // rejection that the modal catches.
      if (outcome?.status === 'failure') throw outcome.exception;
      // An empty outcome is neither a success nor a failure, so there is no thanks and no throw.
      // The host need not supply the callback.
      if (outcome) showFeedbackSuccess?.();
    } finally {
      // Stands in finally so that the button stops loading after a failure too and the agent can
      // try again.
      setLoading(false);
    }
  }

  return { loading, submitFeedback };
}
