import { Animation, type AnimationHandle } from '@platform/animation';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ThumbsDown } from '@vd/artwork/feedback/ThumbsDown';
import { ThumbsDownActive } from '@vd/artwork/feedback/ThumbsDownActive';
import { ThumbsUp } from '@vd/artwork/feedback/ThumbsUp';
import { ThumbsUpActive } from '@vd/artwork/feedback/ThumbsUpActive';
import { injectViewId } from '@vd/kit/test-ids';
import { Touchable } from '@vd/kit/touchable';
import { Feedback as confetti } from '@vd/shell/animations/Feedback';
import { useLocalize } from '@vd/shell/locale';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedbackBottomSheet } from './FeedbackBottomSheet';
import { useFeedbackState } from './useFeedbackState';

/** Asks what the agent thinks of watchlists, on the page of one or on that of their settings. */
export function Feedback({ isNotificationsPage }: { isNotificationsPage: boolean }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const animation = useRef<AnimationHandle>(null);
  const feedback = useFeedbackState(isNotificationsPage);
  const { feedbackType } = feedback;
  if (!feedback.showFeedback) return null;

  const handleThumbsUp = () => {
    animation.current?.play();
    feedback.handleThumbsUp(() => animation.current?.reset());
  };

  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      borderRadius="medium"
      style={[styles.row, { gap: spacing('x2'), padding: spacing('x3') }]}
    >
      <Text typography="caption/xs" style={styles.question}>
        {formatMessage({ id: 'trendwell.alert_settings.trendwell_feedback' })}
      </Text>
      <Touchable
        accessibilityLabel={formatMessage({ id: 'trendwell.feedback.yes' })}
        disabled={feedbackType !== undefined}
        onPress={handleThumbsUp}
        style={styles.thumb}
        {...injectViewId('thumbs-up-button')}
      >
        {feedbackType === 'positive' ? <ThumbsUpActive /> : <ThumbsUp />}
      </Touchable>
      <Touchable
        accessibilityLabel={formatMessage({ id: 'trendwell.feedback.no' })}
        disabled={feedbackType !== undefined}
        onPress={feedback.handleThumbsDown}
        style={styles.thumb}
        {...injectViewId('thumbs-down-button')}
      >
        {feedbackType === 'negative' ? <ThumbsDownActive /> : <ThumbsDown />}
      </Touchable>
      <View style={styles.overlay}>
        <Animation
          ref={animation}
          source={confetti}
          autoPlay={false}
          loop={false}
          style={styles.confetti}
        />
      </View>
      <FeedbackBottomSheet
        isVisible={feedback.showBottomSheet}
        text={feedback.feedbackText}
        onChangeText={feedback.onInputChange}
        onClose={feedback.closeBottomSheet}
        onSubmit={feedback.submitFeedback}
      />
    </Surface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  thumb: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  overlay: { position: 'absolute', right: 0, pointerEvents: 'none' },
  confetti: { width: 150, height: 150 },
});
