import { useStore } from '@vd/domain/useStore';

/** What the agent may use. Its caller observes the store. */
export function useEntitlement() {
  const { entitlementEngine } = useStore();
  const { entitlements, isDeskoraAppEntitlementEnabled: isLimited } = entitlementEngine;
  const featuresOf = (productKey: string) => Object.entries(entitlements[productKey] ?? {});
  const keysOf = (features: [string, boolean][]) => features.map(([key]) => key);

  return {
    hasEntitlement: (productKey: string, featureKey: string) =>
      !isLimited || !!entitlements[productKey]?.[featureKey],
    getEnabledEntitlements: (productKey: string) =>
      keysOf(featuresOf(productKey).filter(([, isGranted]) => !isLimited || isGranted)),
    getNonEnabledEntitlements: (productKey: string) =>
      keysOf(featuresOf(productKey).filter(([, isGranted]) => isLimited && !isGranted)),
  };
}
