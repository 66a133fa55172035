import { FeedbackRating } from '@core/services/agent-insights/performanceCodes';
import { Button, IconButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
  ThumbsDownFill,
  ThumbsDownOutline,
  ThumbsUpFill,
  ThumbsUpOutline,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { ConfirmationModal } from '@vd/kit/ConfirmationModal';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePerformanceEvent } from '../usePerformanceEvent';
import { performanceFeedbackOf } from './PerformanceFeedback';

/** Asks what the agent thinks of the numbers, until there is an answer. */
export const FeedbackPrompt = observer(({ listingId }: { listingId: string }) => {
  const feedback = performanceFeedbackOf(useStore());
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  useEffect(() => {
    feedback.turnTo(listingId);
  }, [feedback, listingId]);

  return (
    <View aria-live="polite" style={{ minHeight: spacing('x12'), justifyContent: 'center' }}>
      {feedback.prompt === 'give' && <GiveFeedback />}
      {feedback.prompt === 'resume' && <ResumeFeedback />}
      {feedback.prompt === 'thanks' && (
        <Text typography="label/s">{formatMessage({ id: 'lpi.feedback_modal.thanks' })}</Text>
      )}
      <FeedbackModal />
    </View>
  );
});
FeedbackPrompt.displayName = 'FeedbackPrompt';

/** Asks whether the numbers help. */
function GiveFeedback() {
  const { open } = performanceFeedbackOf(useStore());
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.row} {...injectViewId('lpi-give-feedback')}>
      <Text typography="body/xs" style={styles.question}>
        {formatMessage({ id: 'lpi.feedback_modal.content.title' })}
      </Text>
      <Thumbs onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
});

/** Reminds the agent of a comment that was not sent. */
function ResumeFeedback() {
  const { resumeFeedback } = performanceFeedbackOf(useStore());
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View
      style={[resumeFeedbackStyles.row, { gap: spacing('x2') }]}
      {...injectViewId('lpi-resume-feedback')}
    >
      <Text typography="body/xs" style={resumeFeedbackStyles.reminder}>
        {formatMessage({ id: 'lpi.feedback_modal.resume_feedback.content.title' })}
      </Text>
      <Button
        small
        type="secondary"
        onPress={resumeFeedback}
        {...injectViewId('lpi-resume-feedback')}
      >
        <Icon
          icon={BubbleMessageAnnotationExclamationMarkAlertTooltipOutline}
          width={16}
          color="icon/active/primary"
        />
        <Button.Text>{formatMessage({ id: 'lpi.resume_feedback.btn.title' })}</Button.Text>
      </Button>
    </View>
  );
}

const resumeFeedbackStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  reminder: { flex: 1 },
});

const longestComment = 500;

/** Takes a rating and a comment. */
const FeedbackModal = observer(() => {
  const feedback = performanceFeedbackOf(useStore());
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const sendPerformanceEvent = usePerformanceEvent();
  const { rating, comment } = feedback.lpiFeedbackRating;
  const text = (name: string) => formatMessage({ id: `lpi.feedback_modal.${name}` });

  return (
    <ConfirmationModal
      id="lpi-feedback"
      isVisible={feedback.showFeedbackModal}
      title={text('content.title')}
      onClosePress={feedback.leave}
      primaryLabel={formatMessage({ id: 'common.submit' })}
      isPrimaryDisabled={!rating}
      isPrimaryLoading={feedback.sending.loading}
      onPressPrimary={() => {
        sendPerformanceEvent('SubmitFeedbackClick');
        feedback.postFeedback();
      }}
    >
      <View style={{ gap: spacing('x3') }}>
        <Thumbs chosen={rating} onPress={feedback.setFeedbackRating} />
        <TextField maxLength={longestComment} currentLength={comment.length}>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              multiline
              numberOfLines={4}
              aria-label={text('comment')}
              placeholder={text('comment')}
              value={comment}
              onChangeText={feedback.setComment}
            />
          </TextField.InputLayout>
          <TextField.HelperLayout>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
        {!!feedback.sending.error && (
          <Text typography="body/xs" color="text/error/primary" role="alert">
            {formatMessage({ id: 'common.unexpected_error' })}
          </Text>
        )}
      </View>
    </ConfirmationModal>
  );
});
FeedbackModal.displayName = 'FeedbackModal';

const thumbs = [
  { rating: FeedbackRating.Positive, icon: ThumbsUpOutline, chosenIcon: ThumbsUpFill },
  { rating: FeedbackRating.Negative, icon: ThumbsDownOutline, chosenIcon: ThumbsDownFill },
];

interface ThumbsProps {
  chosen?: FeedbackRating;
  onPress: (rating: FeedbackRating) => void;
}

/** The two answers to whether something helps. */
function Thumbs({ chosen, onPress }: ThumbsProps) {
  const { formatMessage } = useLocalize();
  return (
    <View style={thumbsStyles.row}>
      {thumbs.map(({ rating, icon, chosenIcon }) => (
        <IconButton
          key={rating}
          aria-label={formatMessage({ id: `lpi.feedback_modal.${rating}` })}
          aria-selected={rating === chosen}
          onPress={() => onPress(rating)}
          style={thumbsStyles.thumb}
          {...injectViewId(`lpi-feedback-${rating}`)}
        >
          <Icon
            icon={rating === chosen ? chosenIcon : icon}
            color={rating === chosen ? 'icon/active/primary' : 'icon/active/secondary'}
          />
        </IconButton>
      ))}
    </View>
  );
}

const thumbsStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  thumb: { width: 44, height: 44 },
});
