import { useBackHandler } from '@orl/base/navigation/useBackHandler';
import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tracking } from '@orl/domain/analytics/Tracking';
import { Header } from '@orl/kit/Header';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { LeadDetails } from './LeadDetails';

interface Props {
  navigation: { goBack: () => void };
  /** Who follows a link does not know whether the lead was read. */
  route: { params: { leadId: string; isRead?: boolean } };
}

export function LeadDetailsScreen({ navigation, route }: Props) {
  const { leadId, isRead = false } = route.params;
  const leadManagement = useLeadManagement();
  const { leadDetails, fetchLeadDetails } = leadManagement;
  const { sendEvent } = useLeadManagementAnalytics();
  const { bottom } = useSafeAreaInsets();

  // Also when a notification leads to the lead that is open: its enquirer has written again.
  useLayoutEffect(() => {
    fetchLeadDetails({ id: route.params.leadId });
  }, [fetchLeadDetails, route.params]);

  const arrive = useEffectEvent(() => {
    // Another lead is still held when a link leads from one to the next.
    if (!leadDetails || String(leadDetails.id) !== String(leadId)) return;
    Tracking.clickLeadDetailsTrack({ leadDetails });
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS, {
      lead_id: leadDetails.id,
      lead_quality: leadDetails.insights?.qualityType?.toLowerCase(),
      email: leadDetails.enquirer?.email,
      source: leadDetails.listingDetail?.channel?.text,
      time_created: leadDetails.createdDate,
    });
    // The enquirer may have written again since the list was loaded.
    if (isRead && leadDetails.isRead !== false) return;
    leadManagement.updateLeadSections(leadId);
    leadManagement.mutateReadLead({ leadId }).then(leadManagement.fetchLeadCount);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: with every record that arrives
  useEffect(() => arrive(), [leadDetails]);

  function leave() {
    leadManagement.setLeadDetails(undefined);
    navigation.goBack();
  }
  useBackHandler(() => {
    leave();
    return true;
  });

  return (
    <View style={[Pieces.screen, { paddingBottom: bottom }]}>
      <Header
        testId="lead-details"
        title={t('lead_management_lead_details')}
        navigation={navigation}
        headerLeftOnPress={leave}
      />
      <LeadDetails leadId={leadId} />
    </View>
  );
}
