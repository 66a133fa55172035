import { useAppStateUtils } from '@core/lifecycle';
import { useFocusEffect } from '@react-navigation/native';
import { LEADS } from '@vd/base/navigation/routes';
import { EntitlementProductKey } from '@vd/domain/entitlements/entitlementKeys';
import { useEntitlementRules } from '@vd/domain/entitlements/useEntitlementRules';
import { LEAD_DETAILS_ERROR_MESSAGE } from '@vd/domain/lead/leadConstants';
import { useStore } from '@vd/domain/useStore';
import { useCallback, useEffect } from 'react';

export interface LeadDetailParams {
  leadId?: string;
  listingId?: number | string;
  /** Where the agent comes from, if not from the list of leads. */
  linkParamsSource?: string;
}

/** Loads the lead that the agent has opened, which counts as read then, and forgets it at the end. */
export function useOpenLead({ leadId, linkParamsSource = LEADS }: LeadDetailParams = {}) {
  const { leads, leadsDetailService: details, listings } = useStore();

  const load = useCallback(async () => {
    if (!leadId) {
      details.offLoading(LEAD_DETAILS_ERROR_MESSAGE.NOT_FOUND);
      return;
    }
    const listed = leads.data.flatMap(({ data }) => data).find((lead) => lead.leadId === leadId);
    await details.fetchLeadDetail({ leadId }, listed);
    const lead = details.data;
    if (lead?.leadId !== leadId || lead.isRead) return;
    if (!(await leads.markAsRead(lead))) return;
    if (details.data?.leadId === leadId) details.change({ isRead: true });
    if (lead.listingId) listings.updateListingLeadCount(lead.listingId);
  }, [leadId, details, leads, listings]);

  // Another lead may have been open over this one.
  useFocusEffect(
    useCallback(() => {
      const isShown = details.data?.leadId === leadId;
      if (isShown && !details.fetchStatus.error) return;
      if (!isShown) details.clear();
      details.sourcePage = linkParamsSource;
      load();
    }, [leadId, linkParamsSource, details, load]),
  );

  // It may have been labelled or answered at the desk meanwhile, also while its labels are open here.
  useAppStateUtils(() => {
    if (details.data?.leadId === leadId) load();
  });

  useEntitlementRules(EntitlementProductKey.LeadManagement);

  useEffect(
    () => () => {
      details.clear();
      details.hideBottomModal();
    },
    [details],
  );
  return load;
}
