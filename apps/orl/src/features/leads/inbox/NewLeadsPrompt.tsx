import { Button } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEAD_MANAGEMENT_ACTIONS } from '../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../analytics/useLeadManagementAnalytics';

const {
  LEAD_MANAGEMENT_NEW_LEADS_PROMPT_IMPRESSION: impression,
  LEAD_MANAGEMENT_NEW_LEADS_PROMPT_CLICK: click,
} = LEAD_MANAGEMENT_ACTIONS;

/** Leads have come in that the list does not show yet. */
export function NewLeadsPrompt({ onPress }: { onPress: () => void }) {
  const { sendEvent } = useLeadManagementAnalytics();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is seen once
  useEffect(() => sendEvent(impression), []);

  function press() {
    sendEvent(click);
    onPress();
  }

  return (
    <View aria-live="polite" style={styles.place}>
      <Button.Contained
        iconStart="chevron_up"
        iconStyle={styles.icon}
        title={t('leads_new_leads')}
        onPress={press}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 16, alignSelf: 'center', pointerEvents: 'box-none' },
  button: { borderRadius: 24, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)' },
  icon: { color: Colors.white },
});
