import { t } from '@orl/shell/texts';
import { StyleSheet } from 'react-native';
import { IntentType, LeadType } from '../../model/leadCodes';
import { useLeadManagement } from '../../state/LeadManagementProvider';
import { InsightsList } from './InsightsList';
import { NoInsights } from './NoInsights';

const preferences = [
  ['priceDesc', 'lead_management_prefers_price'],
  ['locationDesc', 'lead_management_prefers_location'],
  ['propertyTypeDesc', 'lead_management_prefers_type'],
  ['configurationDesc', 'lead_management_prefers_configuration'],
] as const;

const intents: Partial<Record<string, string>> = {
  [IntentType.Sale]: t('lead_management_intent_sale'),
  [IntentType.Buy]: t('lead_management_intent_buy'),
};

/** Little is known of somebody who is new: then a panel says so in place of empty facts. */
export function Insights({ showNoInsightsOverlay }: { showNoInsightsOverlay: boolean }) {
  const { insights, intentType, type } = useLeadManagement().leadDetails ?? {};
  if (showNoInsightsOverlay) return <NoInsights />;

  const intent = type === LeadType.AgentProfile && intents[intentType ?? ''];
  const wishes = preferences.map(([field, title]) => {
    const named = insights?.preferences?.map(({ listing }) => listing?.[field]) ?? [];
    return { title: t(title), description: [...new Set(named)].filter(Boolean).join(', ') };
  });
  const activity = [
    { title: t('lead_management_searching_since'), description: insights?.searchingSince },
    {
      title: t('lead_management_recent_contacts'),
      description: insights?.recentAgentContacts?.toString(),
    },
  ];

  return (
    <>
      <InsightsList
        containerStyle={styles.container}
        listDataArray={[
          ...(intent ? [{ title: t('lead_management_intent'), description: intent }] : []),
          ...wishes,
        ]}
      />
      <InsightsList containerStyle={styles.activityInsights} listDataArray={activity} />
    </>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 16 },
  activityInsights: { marginTop: 24 },
});
