import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { LEADS_DETAIL } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { EntitlementProductKey, useEntitlementRules } from '@vd/state/entitlements';
import { useEffect, useLayoutEffect } from 'react';
import { LeadCtaClickSource, type LeadFilters } from '../model';

/** What the agent has come for: one lead, the leads of a listing, or those of a filter. */
export interface LeadsParams {
  leadId?: string;
  listingId?: number | string;
  /** One record for each category. */
  filters?: Partial<LeadFilters>[];
  linkParamsSource?: string;
  /** The dashboard leads to all leads, however the list was narrowed before. */
  source?: string;
  watchlistId?: string;
}

/** Loads the leads that the agent has come to see. The caller observes the stores. */
export function useLeadsVisit(params?: LeadsParams) {
  const { leads } = useStore();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  // The sections are named as leads come in: those of an earlier visit may speak another language.
  useLayoutEffect(() => {
    leads.formatMessage = formatMessage;
    if (leads.fetchInfo.loaded) leads.fetchMissedLeads();
  }, [leads, formatMessage]);

  useEntitlementRules(EntitlementProductKey.LeadManagement);

  useEffect(() => {
    const { leadId, listingId, source } = params ?? {};
    const filters = source === LeadCtaClickSource.Dashboard ? [] : params?.filters;
    const { success, loading } = leads.fetchInfo;
    if (listingId && !leadId) {
      leads.getListingLeads(listingId);
    } else if (filters) {
      leads.clearSearch();
      leads.applyFilters(Object.assign({}, ...filters), true);
    } else if (!success && !loading) {
      leads.refreshLeads(true);
    }
    if (leadId) navigation.navigate(LEADS_DETAIL, params);
  }, [params, leads, navigation]);
}
