import { type TextKey, t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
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
    <View style={styles.section}>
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
      <View style={[sectionStyles.separator, styles.separator]} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 16 },
  title: { lineHeight: 20 },
  notice: { ...Fonts.weight300_12, color: Colors.vdGreyDarker, marginTop: 16 },
  noticeTitle: { ...Fonts.weight700_12, color: Colors.vdGreyDarker },
  separator: { marginTop: 24 },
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
        containerStyle={insightsStyles.container}
        listDataArray={[
          ...(intent ? [{ title: t('lead_management_intent'), description: t(intent) }] : []),
          ...wishes,
        ]}
      />
      <InsightsList containerStyle={insightsStyles.activityInsights} listDataArray={activity} />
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
  block: { marginTop: 16, backgroundColor: Colors.background01 },
  column: { alignItems: 'center', margin: 56 },
  title: { ...Fonts.weight700_20, color: Colors.text01, textAlign: 'center' },
  subtitle: { ...Fonts.weight300_14, color: Colors.text01, lineHeight: 24, textAlign: 'center' },
});

interface Insight {
  title: string;
  description?: string | null;
}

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
  title: { ...Fonts.weight300_14, color: Colors.badgeGray, lineHeight: 20 },
  description: { ...Fonts.weight500_16, color: Colors.text01, lineHeight: 24, marginTop: 4 },
});
