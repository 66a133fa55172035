import {
  EntitlementProductKey,
  ZipponProFeatureKey,
} from '@vd/domain/entitlements/entitlementKeys';
import { useEntitlement } from '@vd/domain/entitlements/useEntitlement';
import { useStore } from '@vd/domain/useStore';

/** Whether the agent's package holds Zippon Pro, and whether it is still news. The caller observes. */
export function useZipponPro() {
  const { hasEntitlement } = useEntitlement();
  const { shouldShowNewTagOnZipponProUntil: end } = useStore().appState;
  return {
    isZipponProAllowed: hasEntitlement(EntitlementProductKey.ZipponPro, ZipponProFeatureKey.Access),
    isZipponProNew: end !== null && Date.parse(end) > Date.now(),
  };
}
