import {
  KelpioEventLocation,
  useKelpioAccess,
  useKelpioAnalytics,
} from '@feature/kelpio/src/access';
import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { KELPIO_NATIVE, RouteNames } from '@orl/base/navigation/routeNames';
import { type TextKey, t } from '@orl/base/texts/t';
import { logDrawerItem } from '@orl/domain/analytics/navigationEvents';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useUser } from '@orl/domain/session/useUser';
import { Progress } from '@orl/kit/Progress';
import { showDialog } from '@platform/dialogs';
import { useState } from 'react';
import type { DrawerNavigation } from '../openOutside';
import { openOutside } from '../openOutside';
import { DrawerGroup } from './DrawerGroup';
import { SubDrawerItem } from './SubDrawerItem';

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

const KELPIO_TOKEN = 'query { kelpio { token } }';

interface Reply {
  kelpio: { token: string | null } | null;
}

const alert = (title: TextKey) =>
  showDialog({ title: t(title), message: '', buttons: [{ text: t('ok') }], isCancelable: true });

/** Opens the transaction data in the browser, signed in with a token of their own. */
export function useKelpioWeb(navigation: DrawerNavigation) {
  const client = useGraphqlClient();
  const { kelpio } = useAppContext().urls;
  const [isBusy, setBusy] = useState(false);

  async function findToken() {
    setBusy(true);
    try {
      const reply = await client.query<Reply>({ query: KELPIO_TOKEN, fetchPolicy: 'network-only' });
      if (reply.kelpio?.token) return reply.kelpio.token;
      alert('kelpio_error');
    } catch {
      alert('error_reason_general');
    } finally {
      setBusy(false);
    }
  }

  async function openKelpio() {
    const token = await findToken();
    if (!token) return;
    const address = `${kelpio}&accessToken=${encodeURIComponent(token)}`;
    if (!(await openOutside(address, navigation))) return;
    logDrawerItem({
      eventAction: AnalyticsString.eventAction.menu,
      eventLabel: AnalyticsString.eventLabel.kelpio,
      eventSource: AnalyticsString.eventSource.settings,
    });
  }

  return { isBusy, openKelpio };
}
