import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { performanceFeedbackOf } from './PerformanceFeedback';

/** Reminds the agent of a comment that was not sent. */
export function ResumeFeedback() {
  const { resumeFeedback } = performanceFeedbackOf(useStore());
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View style={[styles.row, { gap: spacing('x2') }]} {...injectViewId('lpi-resume-feedback')}>
      <Text typography="body/xs" style={styles.reminder}>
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  reminder: { flex: 1 },
});
