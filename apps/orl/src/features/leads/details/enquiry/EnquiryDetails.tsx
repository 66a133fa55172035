import { Text } from '@orl/kit';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { sourceLabel } from '../../model/LeadSourcesMap';
import { useLeadManagement } from '../../state/LeadManagementProvider';
import { Explained } from '../Explained';
import { sectionStyles } from '../sectionStyles';
import { ListingCard } from './ListingCard';

/** What the enquirer asked about, and how. */
export function EnquiryDetails() {
  const { sources, isVerified, updatedDate, insights } = useLeadManagement().leadDetails ?? {};
  const isKnown = isVerified || sources?.some((source) => source.toUpperCase() === 'WHATSAPP2');
  return (
    <View style={styles.section}>
      <Text role="heading" style={sectionStyles.title}>
        {t('lead_management_enquiry_details')}
      </Text>
      <ListingCard />

      <View style={styles.connected}>
        <Text style={sectionStyles.label}>{t('lead_management_connected_via')}</Text>
        <Text style={sectionStyles.value}>{sources?.map(sourceLabel).join(', ')}</Text>
        {isKnown && (
          <Explained
            title={t('lead_management_verified_lead_info_title')}
            message={t('lead_management_verified_lead_info_description')}
          >
            <Text style={styles.verified}>{t('lead_management_verified_lead')}</Text>
          </Explained>
        )}
      </View>

      <View style={styles.fact}>
        <Text style={sectionStyles.label}>{t('lead_management_last_interest_shown')}</Text>
        {updatedDate && (
          <Text style={sectionStyles.value}>
            {DateFormatter.formattedDDMMMYYYY(updatedDate, true)} at{' '}
            {DateFormatter.timeIn12HourFormat(updatedDate)}
          </Text>
        )}
      </View>

      {insights?.leadRole === 'AGENT' && (
        <View style={styles.fact}>
          <Explained
            title={t('lead_management_enquirer_type')}
            message={t('lead_management_enquirer_type_agent_info_alert')}
            testId="lm-lead-enquirer-type-info-button"
          >
            <Text style={sectionStyles.label}>{t('lead_management_enquirer_type')}</Text>
          </Explained>
          <Text style={sectionStyles.value}>{t('lead_management_enquirer_type_agent')}</Text>
        </View>
      )}
      <View style={[sectionStyles.separator, styles.fact]} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 24 },
  connected: { marginTop: 22 },
  verified: { ...Fonts.weight500_14, color: Colors.text02 },
  fact: { marginTop: 24 },
});
