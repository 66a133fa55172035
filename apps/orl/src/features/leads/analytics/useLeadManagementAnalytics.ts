import { productAnalytics } from '@orl/base/analytics/productAnalytics';
import { usePackageType } from '@orl/domain/session/usePackageType';
import { useUser } from '@orl/domain/session/useUser';
import { useCallback } from 'react';

export const LEAD_MANAGEMENT_ACTIONS = {
  LEAD_MANAGEMENT_LANDING: 'landing',
  LEAD_MANAGEMENT_DETAILS: 'click_lead_details',
  LEAD_MANAGEMENT_DETAILS_CTA: 'click_cta_from_lead_details',
  LEAD_MANAGEMENT_NEW_LEADS_PROMPT_IMPRESSION: 'new_leads_prompt',
  LEAD_MANAGEMENT_NEW_LEADS_PROMPT_CLICK: 'new_leads_click',
  LEAD_MANAGEMENT_FILTER_SEARCH: 'click_filter_search',
  LEAD_MANAGEMENT_OTHER_CTA: 'click_main_page_other_cta',
  LEAD_MANAGEMENT_DETAILS_OTHER_CTA: 'click_lead_details_other_cta',
} as const;

export type LeadManagementAction =
  (typeof LEAD_MANAGEMENT_ACTIONS)[keyof typeof LEAD_MANAGEMENT_ACTIONS];

const family = 'unified_lead_management';

/** Reports the agent's steps through the leads. */
export function useLeadManagementAnalytics() {
  const agentId = useUser().user?.id;
  const packageType = usePackageType();

  const sendEvent = useCallback(
    (action: LeadManagementAction, eventData?: Record<string, unknown>) =>
      productAnalytics.event(family, {
        action,
        category: family,
        label: 'event',
        eventData,
        metaData: {
          agentId,
          platform: 'Mobile App',
          device: 'android',
          marketplace: 'orl',
          accountType: 'NORMAL',
          ...(packageType && { packageType }),
        },
      }),
    [agentId, packageType],
  );

  return { sendEvent, isPackageKnown: packageType !== undefined };
}
