import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { FeedbackModal } from './FeedbackModal';
import { GiveFeedback } from './GiveFeedback';
import { performanceFeedbackOf } from './PerformanceFeedback';
import { ResumeFeedback } from './ResumeFeedback';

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
