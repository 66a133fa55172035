import { useNavigation } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { leadSurveyUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import {
  ADD_LABELS,
  LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO,
  WEB_VIEW,
} from '@vd/base/navigation/routes';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { EntitlementGate } from '@vd/domain/entitlements/EntitlementGate';
import { EntitlementProductKey, RvxFeatureKey } from '@vd/domain/entitlements/entitlementKeys';
import type { Lead } from '@vd/domain/lead/Lead';
import {
  type ContactCta,
  LeadCtaClickSource,
  LeadDetailsOtherCta,
} from '@vd/domain/lead/leadAnalytics';
import {
  getBedsBathInsight,
  getLookingForInsight,
  getNoOfRecentlyContactedInsight,
} from '@vd/domain/lead/texts/enquirerInsights';
import { useStore } from '@vd/domain/useStore';
import { FLOATING_BAR_HEIGHT, FloatingBar } from '@vd/kit/FloatingBar';
import { useMemo, useState } from 'react';
import { Animated, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { channelsOf } from '../contact/contactChannels';
import { useMarkAsContacted } from '../contact/useMarkAsContacted';
import { useOpenChannel } from '../contact/useOpenChannel';
import { LEAD_MANAGEMENT_DETAILS_CTA, LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../events';
import { LeadLabels } from '../labels/LeadLabels';
import { DetailsCard } from './DetailsCard';
import { EnquirerHeader } from './EnquirerHeader';
import { LeadHistoryList } from './history/LeadHistoryList';
import { InsightSection } from './insights/InsightSection';
import { LeadMessage, LeadPreferences } from './insights/LeadPreferences';
import { LeadInterestedIn } from './LeadInterestedIn';
import { useLeadDetailsAnalyticsData } from './useLeadDetailsAnalyticsData';

/** Everything that is known of a lead, and the ways to answer it. */
export function LeadDetails({ lead }: { lead: Lead }) {
  const { spacing } = useTessel();
  const { formatMessage, locale } = useLocalize();
  const navigation = useNavigation();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const contact = useLeadContact(lead);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [scrollY] = useState(() => new Animated.Value(0));
  const gate = { productKey: EntitlementProductKey.LeadManagement };

  const giveFeedback = () => {
    const headerTitle = formatMessage({ id: 'lead.lead_feedback.title' });
    navigation.navigate(WEB_VIEW, { headerTitle, uri: leadSurveyUrl(locale) });
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, {
      title: LeadDetailsOtherCta.Feedback,
      otherCTA: true,
    });
  };

  return (
    <>
      <CollapsibleScrollView
        headerHeight={headerHeight}
        animatedScrollY={scrollY}
        contentContainerStyle={{
          gap: spacing('x6'),
          paddingHorizontal: spacing('x4'),
          paddingBottom: spacing('x6'),
        }}
      >
        <EnquirerHeader
          lead={lead}
          onLayout={({ nativeEvent: { layout } }) => {
            // Beneath another page it has none.
            if (layout.height > 0) setHeaderHeight(layout.height);
          }}
        />
        <LeadMessage lead={lead} />
        <LeadInterestedIn />
        <LeadPreferences lead={lead} />
        <EntitlementGate {...gate} featureKey={RvxFeatureKey.Label}>
          <LeadLabels labels={lead.labels} onEditPress={() => navigation.navigate(ADD_LABELS)} />
        </EntitlementGate>
        <EntitlementGate {...gate} featureKey={RvxFeatureKey.LeadInsights}>
          <LeadInsights lead={lead} />
        </EntitlementGate>
        <LeadHistory lead={lead} />
        <Button type="link" onPress={giveFeedback}>
          <Button.Text>{formatMessage({ id: 'lead.lead_feedback.title' })}</Button.Text>
        </Button>
      </CollapsibleScrollView>
      <ContactBar lead={lead} onPress={contact} />
    </>
  );
}

interface CollapsibleScrollViewProps extends ScrollViewProps {
  /** No scroll ends between the top and the end of the header. */
  headerHeight: number;
  /** Follows how far the content is scrolled. */
  animatedScrollY: Animated.Value;
}

/** Scrolls beneath a header that collapses. */
function CollapsibleScrollView({
  headerHeight,
  animatedScrollY,
  ...scrollView
}: CollapsibleScrollViewProps) {
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: animatedScrollY } } }], {
        useNativeDriver: false,
      }),
    [animatedScrollY],
  );
  return (
    <Animated.ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={follow}
      snapToOffsets={[headerHeight]}
      snapToEnd={false}
      decelerationRate="fast"
      {...scrollView}
    />
  );
}

interface ContactBarProps {
  lead: Lead;
  onPress: (cta: ContactCta) => void;
}

/** The ways to reach the enquirer, always at hand. */
function ContactBar({ lead, onPress }: ContactBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const channels = channelsOf(lead);
  if (channels.length === 0) return null;
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={{ height: FLOATING_BAR_HEIGHT + 2 * spacing('x3') + bottom }}
    >
      <FloatingBar
        content={channels.map(({ cta, title, icon }) => ({
          text: formatMessage({ id: title }),
          icon,
          cta,
        }))}
        onPress={({ cta }) =>
          () =>
            onPress(cta)
          }
        style={{ top: spacing('x3') }}
      />
    </Surface>
  );
}

/** Opens the ways to an enquirer, and tells the service of the first one that the agent takes. */
function useLeadContact(lead: Lead) {
  const { leadsDetailService: details } = useStore();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const openChannel = useOpenChannel(lead);
  const markAsContacted = useMarkAsContacted(LeadCtaClickSource.LeadDetails);
  const { leadId, isContacted } = lead;

  const showContacted = () => {
    if (details.data?.leadId === leadId) details.change({ isContacted: true });
  };

  return (cta: ContactCta) => {
    if (!isContacted) markAsContacted(lead, cta, showContacted);
    openChannel(cta);
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_CTA, { title: cta });
  };
}

/** What the portal has noticed of the enquirer. */
function LeadInsights({ lead: { leadInsights = {} } }: { lead: Lead }) {
  const { formatMessage } = useLocalize();
  const { prefPropType1, prefDistrictName1, prefConfig1, recentAgentContacts } = leadInsights;
  const rows = [
    prefPropType1 || prefDistrictName1
      ? getLookingForInsight(leadInsights, formatMessage)
      : undefined,
    prefConfig1 ? getBedsBathInsight(leadInsights, formatMessage) : undefined,
    recentAgentContacts
      ? getNoOfRecentlyContactedInsight(leadInsights, formatMessage, localeSingularOrMultiple)
      : undefined,
  ];
  return (
    <InsightSection
      sectionTitle={formatMessage({ id: 'lead.details.insights' })}
      renderData={rows}
      showEmptyComponent={!rows.some(Boolean)}
    />
  );
}

const shownCount = 2;

/** The last times that the enquirer has shown interest, and the way to all of them. */
function LeadHistory({ lead: { leadInsights } }: { lead: Lead }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const history = leadInsights?.interestHistory ?? [];
  if (history.length === 0) return null;

  const showAll = () => {
    navigation.navigate(LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO);
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, {
      title: LeadDetailsOtherCta.History,
      otherCTA: true,
    });
  };

  return (
    <View style={{ gap: spacing('x3') }}>
      <View style={styles.heading}>
        <Text typography="label/m" role="heading">
          {formatMessage({ id: 'lead.details.history' })}
        </Text>
        {history.length > shownCount && (
          <Button type="link" small onPress={showAll}>
            <Button.Text>
              {formatMessage({ id: 'lead.details.history.all' }, { count: history.length })}
            </Button.Text>
          </Button>
        )}
      </View>
      <DetailsCard style={{ paddingVertical: 0 }}>
        {history.slice(0, shownCount).map((item, index) => (
          <LeadHistoryList key={item.contactDate + item.contactSource} item={item} index={index} />
        ))}
      </DetailsCard>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
