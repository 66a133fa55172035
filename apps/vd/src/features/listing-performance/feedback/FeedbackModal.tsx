import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { ConfirmationModal } from '@vd/kit/confirmation-modal';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { usePerformanceEvent } from '../usePerformanceEvent';
import { performanceFeedbackOf } from './PerformanceFeedback';
import { Thumbs } from './Thumbs';

const longestComment = 500;

/** Takes a rating and a comment. */
export const FeedbackModal = observer(() => {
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
