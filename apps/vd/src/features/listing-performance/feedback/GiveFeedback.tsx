import { Text } from '@tessel/text';
import { injectViewId } from '@vd/kit/test-ids';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { performanceFeedbackOf } from './PerformanceFeedback';
import { Thumbs } from './Thumbs';

/** Asks whether the numbers help. */
export function GiveFeedback() {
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
