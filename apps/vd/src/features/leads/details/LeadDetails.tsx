import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { ADD_LABELS, WEB_VIEW } from '@vd/shell/constants/routes';
import { leadSurveyUrl } from '@vd/shell/endpoints';
import { useLocalize } from '@vd/shell/locale';
import { EntitlementGate, EntitlementProductKey, RvxFeatureKey } from '@vd/state/entitlements';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../events';
import { LeadLabels } from '../labels/LeadLabels';
import { type Lead, LeadDetailsOtherCta } from '../model';
import { ContactBar } from './contact/ContactBar';
import { useLeadContact } from './contact/useLeadContact';
import { EnquirerHeader } from './enquirer/EnquirerHeader';
import { CollapsibleScrollView } from './frame/CollapsibleScrollView';
import { LeadHistory } from './history/LeadHistory';
import { LeadInsights } from './insights/LeadInsights';
import { LeadPreferences } from './insights/LeadPreferences';
import { LeadInterestedIn } from './interest/LeadInterestedIn';
import { useLeadDetailsAnalyticsData } from './useLeadDetailsAnalyticsData';

interface Props {
  lead: Lead;
  /** Tells whether the enquirer's name has scrolled away. */
  onCollapse: (isCollapsed: boolean) => void;
}

/** Everything that is known of a lead, and the ways to answer it. */
export function LeadDetails({ lead, onCollapse }: Props) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage, locale } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const contact = useLeadContact(lead);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [scrollY] = useState(() => new Animated.Value(0));
  const gate = { productKey: EntitlementProductKey.LeadManagement };

  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => onCollapse(value > headerHeight - 1));
    return () => scrollY.removeListener(listener);
  }, [scrollY, headerHeight, onCollapse]);
  useEffect(() => () => onCollapse(false), [onCollapse]);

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
          // The last line can be scrolled out from beneath the bar.
          paddingBottom: bottom + 96,
        }}
      >
        <EnquirerHeader
          lead={lead}
          onLayout={({ nativeEvent: { layout } }) => {
            // Beneath another page it has none.
            if (layout.height > 0) setHeaderHeight(layout.height);
          }}
        />
        <EntitlementGate {...gate} featureKey={RvxFeatureKey.Label}>
          <LeadLabels labels={lead.labels} onEditPress={() => navigation.navigate(ADD_LABELS)} />
        </EntitlementGate>
        <LeadInterestedIn />
        <LeadPreferences lead={lead} />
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
