import { useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useUnifiedLPIUIState } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';

/** Asks how the agent finds the insights. */
export function GiveFeedback() {
  const { spacing } = useTessel();
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { setShowFeedbackModal } = useUnifiedLPIUIState();
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Text typography="body/xs" color="text/active/secondary" style={styles.question}>
        {t('feedback.question')}
      </Text>
      <Button type="secondary" small onPress={() => setShowFeedbackModal(true)}>
        <Button.Text>{t('feedback.open')}</Button.Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  question: { flexShrink: 1 },
});
