import {
  KelpioEventLocation,
  useKelpioAccess,
  useKelpioAnalytics,
} from '@feature/kelpio/src/access';
import { Progress } from '@orl/kit/progress';
import { KELPIO_NATIVE, RouteNames } from '@orl/shell/navigation/routeNames';
import { useUser } from '@orl/shell/providers';
import { t } from '@orl/shell/texts';
import type { DrawerNavigation } from '../DrawerNavigation';
import { DrawerGroup } from './DrawerGroup';
import { SubDrawerItem } from './SubDrawerItem';
import { useKelpioWeb } from './useKelpioWeb';

/** What the agent's account offers to read about the market and about their own listings. */
export function InsightsDrawerItem({ navigation }: { navigation: DrawerNavigation }) {
  const { id, capabilityPermission, featureToggle = {} } = useUser().user ?? {};
  const { isBusy, openKelpio } = useKelpioWeb(navigation);
  const canUseKelpio = !!capabilityPermission?.canAccessKelpio;
  const hasKelpioAccess = useKelpioAccess(canUseKelpio ? id : undefined);
  const { trackClickKelpioEntryEvent } = useKelpioAnalytics();

  const pages = [
    {
      title: t('listing_report'),
      route: RouteNames.AgentListingReportRouteName,
      isOffered: featureToggle.isAgentListingReportAppEnabled,
    },
    {
      title: t('kelpio'),
      route: KELPIO_NATIVE,
      isOffered: canUseKelpio && featureToggle.isAgentKelpioEnabled && hasKelpioAccess,
    },
    {
      title: t('market_analytics'),
      route: RouteNames.MarketAnalyticsRouteName,
      isOffered: featureToggle.isMarketAnalyticsAppEnabled,
    },
  ].filter(({ isOffered }) => isOffered);
  if (pages.length === 0 && !canUseKelpio) return null;

  return (
    <DrawerGroup title={t('insights')} icon="insights">
      {pages.map(({ title, route }) => (
        <SubDrawerItem
          key={route}
          title={title}
          withoutIcon
          onPress={() => {
            navigation.navigate(route);
            if (route === KELPIO_NATIVE) {
              trackClickKelpioEntryEvent({ eventLocation: KelpioEventLocation.InsightsMenu });
            }
          }}
        />
      ))}
      {canUseKelpio && <SubDrawerItem title={t('kelpio_web')} onPress={openKelpio} />}
      <Progress.Dialog visible={isBusy} />
    </DrawerGroup>
  );
}
