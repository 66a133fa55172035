import { Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { QualityType } from '../../model/leadCodes';
import { useLeadManagement } from '../../state/LeadManagementProvider';
import { Explained } from '../Explained';
import { sectionStyles } from '../sectionStyles';
import { Insights } from './Insights';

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
