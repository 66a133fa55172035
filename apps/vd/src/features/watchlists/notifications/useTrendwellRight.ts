import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import {
  AnalyticsProductKey,
  getTrendwellPackUpgradeScreenInfo,
} from '@vd/features/package-upgrade/packUpgradeScreenInfo';
import { PACK_UPGRADE } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { EntitlementProductKey, useEntitlement } from '@vd/state/entitlements';

/** Whether the agent's package holds a feature of watchlists, and the way to one that does. */
export function useTrendwellRight(featureKey: string) {
  const { entitlementEngine } = useStore();
  const { hasEntitlement } = useEntitlement();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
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
