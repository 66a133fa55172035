import { ErrorView, Progress } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEAD_MANAGEMENT_ACTIONS } from '../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { LeadList } from './LeadList';
import { LeadsHeader } from './LeadsHeader';
import { type InboxParams, useInboxParams } from './useInboxParams';

interface Props {
  route: { params?: InboxParams };
}

/** The agent's leads, as far as they pass the filters and belong to what was searched for. */
export function LeadInbox({ route }: Props) {
  const { leadVariables, fetchLeads, heldFor, error } = useLeadManagement();
  const { sendEvent } = useLeadManagementAnalytics();
  useInboxParams(route.params);

  useEffect(() => {
    fetchLeads(leadVariables);
  }, [fetchLeads, leadVariables]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever else becomes known
  useEffect(() => sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_LANDING), []);

  const rest = error ? (
    <ErrorView
      style={styles.rest}
      actionLabel={t('try_again')}
      action={() => fetchLeads(leadVariables)}
    />
  ) : (
    <Progress style={styles.rest} />
  );
  return (
    <View style={styles.screen}>
      <LeadsHeader />
      {heldFor === leadVariables ? <LeadList /> : rest}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  rest: { flex: 1 },
});
