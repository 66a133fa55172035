import { useVisit } from '@core/navigation';
import { useIsFocused } from '@react-navigation/native';
import { EntitlementProductKey } from '@vd/domain/entitlements/entitlementKeys';
import { useEntitlementRules } from '@vd/domain/entitlements/useEntitlementRules';
import { NEW_LEAD_EVENT_ID } from '@vd/domain/lead/leadConstants';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { fetchHome } from './fetchHome';

/**
 * Brings the home screen up to date whenever the agent comes to it, and when a lead comes in
 * meanwhile. Tells whether that was once done.
 */
export function useHomeVisits() {
  const store = useStore();
  const [isSettled, setSettled] = useState(false);
  // The latest leads show no more than the package allows.
  useEntitlementRules(EntitlementProductKey.LeadManagement);

  useVisit(() => {
    fetchHome(store).then(() => setSettled(true));
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const showLead = () => void store.dashboard.fetchDashboard();
    const subscription = DeviceEventEmitter.addListener(NEW_LEAD_EVENT_ID, showLead);
    return () => subscription.remove();
  }, [isFocused, store]);
  return isSettled;
}
