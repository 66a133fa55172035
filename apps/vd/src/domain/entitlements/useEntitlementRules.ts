import { useIsFocused } from '@react-navigation/native';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useStore } from '@vd/domain/useStore';
import { useEffect } from 'react';
import { type EntitlementProductKey, initialEntitlementData } from './entitlementKeys';

/**
 * Asks what the agent's package holds of a product, on every visit of the screen until there is an
 * answer. Its caller observes the store.
 */
export function useEntitlementRules(productKey: ValueOf<typeof EntitlementProductKey>) {
  const { entitlementEngine } = useStore();
  const { entitlements, isDeskoraAppEntitlementEnabled: isLimited } = entitlementEngine;
  const isKnown = entitlements[productKey] !== initialEntitlementData[productKey];
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && isLimited && !isKnown) entitlementEngine.fetchEntitlementRules(productKey);
  }, [isFocused, isLimited, isKnown, productKey, entitlementEngine]);
}
