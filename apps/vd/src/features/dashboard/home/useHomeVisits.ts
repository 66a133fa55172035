import { useAppStateUtils } from '@core/lifecycle';
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { EntitlementProductKey } from '@vd/domain/entitlements/entitlementKeys';
import { useEntitlementRules } from '@vd/domain/entitlements/useEntitlementRules';
import { useStore } from '@vd/domain/useStore';
import { useCallback, useState } from 'react';
import { fetchHome } from './fetchHome';

/** Brings the home screen up to date whenever the agent comes to it. Tells whether that was once done. */
export function useHomeVisits() {
  const store = useStore();
  const isFocused = useIsFocused();
  const [isSettled, setSettled] = useState(false);
  // The latest leads show no more than the package allows.
  useEntitlementRules(EntitlementProductKey.LeadManagement);

  const visit = useCallback(() => {
    fetchHome(store).then(() => setSettled(true));
  }, [store]);

  useFocusEffect(visit);
  useAppStateUtils(() => {
    if (isFocused) visit();
  });
  return isSettled;
}
