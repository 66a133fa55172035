import { productAnalytics } from '@orl/base/analytics/productAnalytics';
import { usePackageType } from '@orl/domain/session/usePackageType';
import { useUser } from '@orl/domain/session/useUser';
import { useCallback } from 'react';
import type { LeadManagementAction } from './LEAD_MANAGEMENT_ACTIONS';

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

  return { sendEvent };
}
