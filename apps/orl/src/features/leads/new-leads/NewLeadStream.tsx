import { network } from '@platform/network';
import { useEffect, useEffectEvent, useState } from 'react';
import { isLeadMatchingFilters } from '../filters/isLeadMatchingFilters';
import { useLeadManagement } from '../state/LeadManagementProvider';
import { useSseEventBridgeListener } from './useSseEventBridgeListener';

/** Tells the agent of new leads wherever they are in the app. */
export function NewLeadStream() {
  const leadManagement = useLeadManagement();
  const { newLeadEventDetails, fetchLeadCount } = leadManagement;
  const [isOnline, setOnline] = useState(false);
  useEffect(() => network.subscribe(({ isConnected }) => setOnline(isConnected !== false)), []);

  /** Nobody has told what came in while there was no stream. */
  function catchUp() {
    const { leadVariables, heldFor, error, loadMoreError, ...leads } = leadManagement;
    fetchLeadCount();
    if (loadMoreError) leads.loadMore(leadVariables);
    if (error) leads.fetchLeads(leadVariables);
    else if (heldFor === leadVariables) leads.lookForNewLeads(leadVariables);
  }
  const { retryAttempts } = useSseEventBridgeListener(isOnline, catchUp);

  // The answer renews a login that has expired, for which the stream may have been refused.
  useEffect(() => {
    if (retryAttempts > 0) fetchLeadCount();
  }, [retryAttempts, fetchLeadCount]);

  const announce = useEffectEvent(() => {
    const { searchPreferences, filterState, setHasNewLeads } = leadManagement;
    fetchLeadCount();
    if (isLeadMatchingFilters(newLeadEventDetails, searchPreferences, filterState)) {
      setHasNewLeads(true);
    }
  });
  useEffect(() => {
    if (newLeadEventDetails.length > 0) announce();
  }, [newLeadEventDetails]);

  return null;
}
