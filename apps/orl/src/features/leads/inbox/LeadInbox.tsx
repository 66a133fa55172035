import { ErrorView, Progress } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEAD_MANAGEMENT_ACTIONS } from '../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useLeadVariables } from '../state/useLeadVariables';
import { LeadList } from './LeadList';
import { LeadsHeader } from './LeadsHeader';
import { type InboxParams, useInboxParams } from './useInboxParams';

interface Props {
  route: { params?: InboxParams };
}

/** The agent's leads, as far as they pass the filters and belong to what was searched for. */
export function LeadInbox({ route }: Props) {
  const { fetchLeads, heldFor, error } = useLeadManagement();
  const { sendEvent } = useLeadManagementAnalytics();
  const variables = useLeadVariables();
  useInboxParams(route.params);

  useEffect(() => {
    fetchLeads(variables);
  }, [fetchLeads, variables]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever else becomes known
  useEffect(() => sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_LANDING), []);

  return (
    <View style={styles.screen}>
      <LeadsHeader />
      {heldFor === variables && <LeadList variables={variables} />}
      {heldFor !== variables && !error && <Progress style={styles.rest} />}
      {heldFor !== variables && !!error && (
        <ErrorView
          style={styles.rest}
          actionLabel={t('try_again')}
          action={() => fetchLeads(variables)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  rest: { flex: 1 },
});
