import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import {
  EntitlementProductKey,
  PromotedListingFeatureKey,
} from '@vd/domain/entitlements/entitlementKeys';
import { useEntitlement } from '@vd/domain/entitlements/useEntitlement';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useStore } from '@vd/domain/useStore';

/** Whether the agent may promote the listing. The caller observes the store. */
export function useIsPromotable({ charges, isCommercial }: ManagedListing) {
  const { data: flags } = useStore().features;
  const { hasEntitlement } = useEntitlement();
  return (
    Config.COUNTRY === Countries.Sg &&
    !!charges &&
    !isCommercial &&
    (!flags['promoted-listing-package-revision'] ||
      hasEntitlement(EntitlementProductKey.PromotedListing, PromotedListingFeatureKey.Access))
  );
}
