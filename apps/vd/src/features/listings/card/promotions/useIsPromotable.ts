import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import {
  EntitlementProductKey,
  PromotedListingFeatureKey,
  useEntitlement,
} from '@vd/state/entitlements';
import type { ManagedListing } from '../../model';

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
