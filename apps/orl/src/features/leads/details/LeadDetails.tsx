import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { type TextKey, t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Tracking } from '@orl/domain/analytics/Tracking';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { Button } from '@orl/kit/Button';
import type { IconName } from '@orl/kit/icon/glyphs';
import { Icon } from '@orl/kit/icon/Icon';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { links } from '@platform/links';
import { network } from '@platform/network';
import { useEffect, useEffectEvent, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../analytics/useLeadManagementAnalytics';
import { getLeadTitle } from '../model/getLeadTitle';
import { sourceLabel } from '../model/LeadSourcesMap';
import { QualityType } from '../model/leadCodes';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { ContactActionButtons } from './ContactActionButtons';
import { Explained } from './Explained';
import { InterestHistoryList } from './history/InterestHistoryList';
import { LeadInsights } from './LeadInsights';
import { ListingCard } from './ListingCard';
import { sectionStyles } from './sectionStyles';

export function LeadDetails({ leadId }: { leadId: string }) {
  const leadManagement = useLeadManagement();
  const { isLeadDetailsLoading, leadDetailsError } = leadManagement;
  const [isRefreshing, setRefreshing] = useState(false);

  function refresh() {
    setRefreshing(true);
    leadManagement.setLeadDetailsLoading(true);
    leadManagement.fetchLeadDetails({ id: leadId }, true, setRefreshing);
  }

  const loadAgain = useEffectEvent(refresh);
  useEffect(() => {
    if (!leadDetailsError) return;
    let isOffline = false;
    return network.subscribe(({ isConnected }) => {
      if (isConnected && isOffline) loadAgain();
      isOffline = !isConnected;
    });
  }, [leadDetailsError]);

  if (isLeadDetailsLoading) return <Progress style={styles.whole} />;
  if (leadDetailsError) {
    return (
      <ScrollView
        contentContainerStyle={styles.centred}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      >
        <GenericErrorView
          iconName="generic-error-ic"
          title={t('generic_error_title')}
          description={t('generic_error_description')}
        />
        <Button.Outlined title={t('try_again')} onPress={refresh} style={styles.retry} />
      </ScrollView>
    );
  }
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
        <View style={Pieces.card}>
          <EnquirerDetails />
          <LeadQualitySection />
        </View>
        <EnquiryDetails />
        <LeadInsights />
        <InterestHistory />
        <ProvideFeedBack />
      </ScrollView>
      <ContactActionButtons />
    </>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  centred: { flexGrow: 1, justifyContent: 'center' },
  sections: { gap: 12, padding: 16 },
  retry: { alignSelf: 'center', marginTop: 24 },
});

/** The last times at which the enquirer showed interest. */
const InterestHistory = () => (
  <View style={Pieces.card}>
    <Explained
      title={t('lead_management_interest_shown_history')}
      message={t('lead_management_interest_shown_history_description')}
      testId="lm-lead-history-of-interest-info-button"
    >
      <Text role="heading" style={sectionStyles.title}>
        {t('lead_management_history_of_interest')}
      </Text>
    </Explained>
    <InterestHistoryList showViewMore numberOfHistoriesShown={5} />
  </View>
);

interface GenericErrorViewProps {
  iconName: IconName;
  title: string;
  description: string;
}

const GenericErrorView = ({ iconName, title, description }: GenericErrorViewProps) => (
  <View style={genericErrorViewStyles.column}>
    <Icon iconName={iconName} style={genericErrorViewStyles.icon} />
    <Text style={genericErrorViewStyles.title}>{title}</Text>
    <Text style={genericErrorViewStyles.description}>{description}</Text>
  </View>
);

const genericErrorViewStyles = StyleSheet.create({
  column: { alignItems: 'center' },
  icon: { fontSize: 40, marginBottom: 16, color: Tones.ink },
  title: { ...Fonts.weight500_16, color: Tones.ink, lineHeight: 22, marginBottom: 4 },
  description: { ...Fonts.weight300_14, color: Tones.ink, lineHeight: 22 },
});

const qualities: Partial<Record<string, { text: TextKey; color: string }>> = {
  [QualityType.Hot]: {
    text: 'lead_management_quality_hot',
    color: Colors.unqualifiedPremiumListing,
  },
  [QualityType.Warm]: { text: 'lead_management_quality_warm', color: Colors.leadQualityWarm },
  [QualityType.Cold]: { text: 'lead_management_quality_cold', color: Colors.packageTierC },
  [QualityType.New]: {
    text: 'lead_management_quality_new',
    color: Colors.justExtendedBorderColor,
  },
  [QualityType.Old]: { text: 'lead_management_quality_old', color: Tones.ink2 },
};

/** How promising the lead is. */
function LeadQualitySection() {
  const { insights } = useLeadManagement().leadDetails ?? {};
  const quality = qualities[insights?.qualityType ?? ''];
  if (!quality) return null;
  return (
    <View style={leadQualitySectionStyles.line}>
      <View style={[leadQualitySectionStyles.dot, { backgroundColor: quality.color }]} />
      <Text style={leadQualitySectionStyles.text}>{t(quality.text)}</Text>
    </View>
  );
}

const leadQualitySectionStyles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12, marginLeft: 4 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { ...Fonts.weight500_14, color: Tones.ink },
});

/** Who the enquirer is. */
function EnquirerDetails() {
  const { enquirer } = useLeadManagement().leadDetails ?? {};
  return (
    <View style={enquirerDetailsStyles.section}>
      <View style={enquirerDetailsStyles.line}>
        <Icon iconName="profile_outline" style={enquirerDetailsStyles.icon} />
        <Text style={[sectionStyles.title, enquirerDetailsStyles.text]}>
          {getLeadTitle(enquirer)}
        </Text>
      </View>
      <Contact iconName="email" text={enquirer?.email} />
      <Contact iconName="phone" text={enquirer?.mobile} />
    </View>
  );
}

const Contact = ({ iconName, text }: { iconName: IconName; text?: string | null }) =>
  text ? (
    <View style={enquirerDetailsStyles.line}>
      <Icon iconName={iconName} style={enquirerDetailsStyles.icon} />
      <Text selectable style={[enquirerDetailsStyles.contact, enquirerDetailsStyles.text]}>
        {text}
      </Text>
    </View>
  ) : null;

const enquirerDetailsStyles = StyleSheet.create({
  section: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { fontSize: 18, color: Tones.ink },
  text: { flexShrink: 1 },
  contact: { ...Fonts.weight300_14, color: Tones.ink },
});

/** Asks what the agent thinks of the leads, on a page outside the app. */
function ProvideFeedBack() {
  const { leadSurvey } = useAppContext().urls;
  const { sendEvent } = useLeadManagementAnalytics();

  async function openSurvey() {
    if (!(await links.open(leadSurvey))) return;
    Tracking.clickFeedbackTrack();
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS_OTHER_CTA, { other_cta: 'Feedback' });
  }

  return (
    <View style={provideFeedBackStyles.box}>
      <Icon iconName="Information" style={provideFeedBackStyles.icon} />
      <View style={provideFeedBackStyles.texts}>
        <Text style={provideFeedBackStyles.text}>{t('lead_management_love_to_hear')}</Text>
        <Touchable role="link" hitSlop={10} onPress={openSurvey} style={provideFeedBackStyles.link}>
          <Text style={provideFeedBackStyles.linkText}>{t('lead_management_feedback')}</Text>
          <Icon iconName="chevron_right" style={provideFeedBackStyles.chevron} />
        </Touchable>
      </View>
    </View>
  );
}

const provideFeedBackStyles = StyleSheet.create({
  box: {
    ...Pieces.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  icon: { fontSize: 24, color: Tones.ink },
  // The link has a line of its own where both do not fit.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  text: { ...Fonts.weight500_16, color: Tones.ink, lineHeight: 24 },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { ...Fonts.weight500_16, color: Colors.secondaryBlue, lineHeight: 24 },
  chevron: { fontSize: 24, color: Colors.secondaryBlue },
});

/** What the enquirer asked about, and how. */
function EnquiryDetails() {
  const { sources, isVerified, updatedDate, insights } = useLeadManagement().leadDetails ?? {};
  const isKnown = isVerified || sources?.some((source) => source.toUpperCase() === 'WHATSAPP2');
  return (
    <View style={Pieces.card}>
      <Text role="heading" style={sectionStyles.title}>
        {t('lead_management_enquiry_details')}
      </Text>
      <ListingCard />

      <View style={enquiryDetailsStyles.connected}>
        <Text style={sectionStyles.label}>{t('lead_management_connected_via')}</Text>
        <Text style={sectionStyles.value}>{sources?.map(sourceLabel).join(', ')}</Text>
        {isKnown && (
          <Explained
            title={t('lead_management_verified_lead_info_title')}
            message={t('lead_management_verified_lead_info_description')}
          >
            <Text style={enquiryDetailsStyles.verified}>{t('lead_management_verified_lead')}</Text>
          </Explained>
        )}
      </View>

      <View style={enquiryDetailsStyles.fact}>
        <Text style={sectionStyles.label}>{t('lead_management_last_interest_shown')}</Text>
        {updatedDate && (
          <Text style={sectionStyles.value}>
            {DateFormatter.formattedDDMMMYYYY(updatedDate, true)} at{' '}
            {DateFormatter.timeIn12HourFormat(updatedDate)}
          </Text>
        )}
      </View>

      {insights?.leadRole === 'AGENT' && (
        <View style={enquiryDetailsStyles.fact}>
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
    </View>
  );
}

const enquiryDetailsStyles = StyleSheet.create({
  connected: { marginTop: 22 },
  verified: { ...Fonts.weight500_14, color: Tones.ink2 },
  fact: { marginTop: 24 },
});
