import { UnifiedLPINavigator } from '@feature/unified-lpi/src';
import { LEAD_MANAGEMENT, RouteNames } from '@orl/base/navigation/routeNames';
import { usePackageType } from '@orl/domain/session/usePackageType';
import { useUser } from '@orl/domain/session/useUser';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

interface Props {
  route: { params?: { listingId?: number | string } };
  navigation?: NavigationProp<ParamListBase>;
}

/** The insights of one listing, told who asks. */
export function OrlUnifiedLPINavigator({ route, navigation }: Props) {
  const { id = '', featureToggle = {} } = useUser().user ?? {};
  const packageType = usePackageType();
  if (packageType === undefined) return null;

  const openLeads = () =>
    navigation?.navigate(RouteNames.AtelionRouteName, {
      screen: RouteNames.BottomTabNavigatorRouteName,
      params: {
        screen: LEAD_MANAGEMENT,
        params: { screen: LEAD_MANAGEMENT, params: { listingId: route.params?.listingId } },
      },
    });

  return (
    <UnifiedLPINavigator
      listingId={String(route.params?.listingId ?? '')}
      agentId={String(id)}
      packageType={packageType}
      onNavigateToLeads={openLeads}
      isBuyerSearchEnabled={!!featureToggle.isUnifiedLpiBuyerSearchEnabled}
      isAdProductsMappingEnabled={!!featureToggle.isUnifiedLpiAdProductsMappingAppEnabled}
      features={{ 'lpi-realtime-app': !!featureToggle.isLpiRealtimeAppEnabled }}
    />
  );
}
