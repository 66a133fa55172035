import { atom, useAtomValue } from 'jotai';
import type { ListingCreationFeatureKey } from '../../../data/entitlements/codes';
import { listingCreationEntitlementsAtom } from '../../../data/entitlements/listingCreationEntitlementsAtom';

/** Whether the agent's package opens a feature of the wizard. */
export const hasEntitlementAtom = atom((get) => {
  const features: Record<string, unknown> = get(listingCreationEntitlementsAtom)?.features ?? {};
  return (key: ListingCreationFeatureKey) => Boolean(features[key]);
});

/** What the agent's package opens in the wizard. */
export const useEntitlement = () => ({ hasEntitlement: useAtomValue(hasEntitlementAtom) });
