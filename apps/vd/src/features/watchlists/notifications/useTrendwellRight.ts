import { useNavigation } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { PACK_UPGRADE } from '@vd/base/navigation/routes';
import { EntitlementProductKey } from '@vd/domain/entitlements/entitlementKeys';
import { useEntitlement } from '@vd/domain/entitlements/useEntitlement';
import {
  AnalyticsProductKey,
  getTrendwellPackUpgradeScreenInfo,
} from '@vd/domain/package-upgrade/packUpgradeScreenInfo';
import { useStore } from '@vd/domain/useStore';

/** Whether the agent's package holds a feature of watchlists, and the way to one that does. */
export function useTrendwellRight(featureKey: string) {
  const { entitlementEngine } = useStore();
  const { hasEntitlement } = useEntitlement();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();
  return {
    isGranted: hasEntitlement(EntitlementProductKey.Trendwell, featureKey),
    openUpgrade: () =>
      navigation.navigate(
        PACK_UPGRADE,
        getTrendwellPackUpgradeScreenInfo(
          formatMessage,
          featureKey,
          AnalyticsProductKey.Trendwell,
          entitlementEngine.accountManagerInfo,
        ),
      ),
  };
}
