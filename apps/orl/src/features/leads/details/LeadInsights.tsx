import { type TextKey, t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Text } from '@orl/kit/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IntentType, LeadType, QualityType } from '../model/leadCodes';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { Explained } from './Explained';
import { sectionStyles } from './sectionStyles';

/** What the enquirer looks for, and how active they are. */
export function LeadInsights() {
  const { insights } = useLeadManagement().leadDetails ?? {};
  return (
    <View style={Pieces.card}>
      <Explained
        title={t('lead_management_lead_insights')}
        message={t('lead_management_lead_insights_info_alert')}
        testId="lm-lead-insights-info-button"
      >
        <Text role="heading" style={[sectionStyles.title, styles.title]}>
          {t('lead_management_lead_insights')}
        </Text>
      </Explained>
      <Insights showNoInsightsOverlay={insights?.qualityType === QualityType.New} />
      <Text style={styles.notice}>
        <Text style={styles.noticeTitle}>{t('lead_management_insights_disclaimer_text')}</Text>
        {t('lead_management_insights_disclaimer')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: 20 },
  notice: { ...Fonts.weight300_12, color: Tones.ink2, marginTop: 16 },
  noticeTitle: { ...Fonts.weight700_12, color: Tones.ink2 },
});

const preferences = [
  ['priceDesc', 'lead_management_prefers_price'],
  ['locationDesc', 'lead_management_prefers_location'],
  ['propertyTypeDesc', 'lead_management_prefers_type'],
  ['configurationDesc', 'lead_management_prefers_configuration'],
] as const;

const intents: Partial<Record<string, TextKey>> = {
  [IntentType.Sale]: 'lead_management_intent_sale',
  [IntentType.Buy]: 'lead_management_intent_buy',
};

/** Little is known of somebody who is new: then a panel says so in place of empty facts. */
function Insights({ showNoInsightsOverlay }: { showNoInsightsOverlay: boolean }) {
  const { insights, intentType, type } = useLeadManagement().leadDetails ?? {};
  if (showNoInsightsOverlay) return <NoInsights />;

  const intent = type === LeadType.AgentProfile && intents[intentType ?? ''];
  const wishes = known([
    { title: t('lead_management_intent'), description: intent && t(intent) },
    ...preferences.map(([field, title]) => {
      const named = insights?.preferences?.map(({ listing }) => listing?.[field]) ?? [];
      return { title: t(title), description: [...new Set(named)].filter(Boolean).join(', ') };
    }),
  ]);
  const activity = known([
    { title: t('lead_management_searching_since'), description: insights?.searchingSince },
    {
      title: t('lead_management_recent_contacts'),
      description: insights?.recentAgentContacts?.toString(),
    },
  ]);

  if (wishes.length + activity.length === 0) return <NoInsights />;
  return (
    <>
      {wishes.length > 0 && (
        <InsightsList containerStyle={insightsStyles.container} listDataArray={wishes} />
      )}
      {activity.length > 0 && (
        <InsightsList containerStyle={insightsStyles.activityInsights} listDataArray={activity} />
      )}
    </>
  );
}

const insightsStyles = StyleSheet.create({
  container: { marginTop: 16 },
  activityInsights: { marginTop: 24 },
});

const NoInsights = () => (
  <View style={noInsightsStyles.block}>
    <View style={noInsightsStyles.column}>
      <Text style={noInsightsStyles.title}>{t('lead_management_no_insights')}</Text>
      <Text style={noInsightsStyles.subtitle}>{t('lead_management_no_insights_subtitle')}</Text>
    </View>
  </View>
);

const noInsightsStyles = StyleSheet.create({
  block: { marginTop: 16, borderRadius: 8, backgroundColor: Tones.page },
  column: { alignItems: 'center', margin: 56 },
  title: { ...Fonts.weight700_20, color: Tones.ink, textAlign: 'center' },
  subtitle: { ...Fonts.weight300_14, color: Tones.ink, lineHeight: 24, textAlign: 'center' },
});

interface Insight {
  title: string;
  description?: string | null | false;
}

const known = (insights: Insight[]) => insights.filter(({ description }) => !!description);

interface InsightsListProps {
  listDataArray?: Insight[];
  containerStyle?: StyleProp<ViewStyle>;
}

const InsightsList = ({ listDataArray = [], containerStyle }: InsightsListProps) => (
  <View style={[insightsListStyles.list, containerStyle]}>
    {listDataArray.map(({ title, description }) => (
      <View key={title}>
        <Text style={insightsListStyles.title}>{title}</Text>
        <Text style={insightsListStyles.description}>{description || 'N/A'}</Text>
      </View>
    ))}
  </View>
);

const insightsListStyles = StyleSheet.create({
  list: { gap: 24 },
  title: { ...Fonts.weight300_14, color: Tones.ink2, lineHeight: 20 },
  description: { ...Fonts.weight500_16, color: Tones.ink, lineHeight: 24, marginTop: 4 },
});
