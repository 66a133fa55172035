import {
  KelpioEventLocation,
  useKelpioAccess,
  useKelpioAnalytics,
} from '@feature/kelpio/src/access';
import { useIsFocused } from '@react-navigation/native';
import { DEFAULT_FEATURES } from '@vd/base/constants/defaults';
import { host } from '@vd/base/host';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { trendwellServiceOf } from '@vd/domain/watchlists/TrendwellService';
import { useEffect } from 'react';
import { tools } from './tools';

const isKelpioSold = tools.some(({ id }) => id === 'kelpio');

/** Until flags that could not be had are asked for again, in milliseconds. */
const pause = 5000;

/**
 * Those of the agent's tools that hang on a feature flag. As long as the flags are not known, the agent
 * has those of the last visit.
 */
function useFlaggedTools(isFocused: boolean) {
  const { features, appState } = useStore();
  const { data, status, fetchFeatures } = features;
  const isKnown = data !== DEFAULT_FEATURES;
  const own = tools.flatMap(({ id, feature }) => (feature && data[feature] ? id : []));
  const ids = own.join();
  useEffect(() => {
    if (isKnown) appState.lastTools = ids.split(',');
  }, [isKnown, ids, appState]);

  const hasFailed = !isKnown && !!status.error;
  useEffect(() => {
    if (!isFocused || !hasFailed) return;
    const timeout = setTimeout(() => fetchFeatures(), pause);
    return () => clearTimeout(timeout);
  }, [isFocused, hasFailed, fetchFeatures]);

  return isKnown ? own : appState.lastTools;
}

/** The tools that the agent has, and how to open them. The caller observes the stores. */
export function useToolsEntry() {
  const store = useStore();
  const { features } = store;
  const { toolsAnalytics } = useAnalytics();

  const isFocused = useIsFocused();
  const flagged = useFlaggedTools(isFocused);
  const trendwell = trendwellServiceOf(store);
  const hasWatchlists = !!features.data['enable-trendwell-app'];
  useEffect(() => {
    if (isFocused && hasWatchlists) trendwell.getUnreadNotificationsCount();
  }, [isFocused, hasWatchlists, trendwell]);
  const updates = trendwell.totalUnreadNotificationsCount;

  const { id: agentId, webUser } = store.profile.profileData;
  const hasKelpio = useKelpioAccess(isKelpioSold ? agentId : undefined);
  const { trackClickKelpioEntryEvent } = useKelpioAnalytics(webUser?.accountRule?.code);

  const sendToolsEntryPointClickedEvent = (entrypoint: string) =>
    toolsAnalytics.sendAnalytics('tools_entrypoint_clicked', {
      entrypoint,
      new_launch: 'no',
      new_updates: updates > 0 ? 'yes' : 'no',
      no_of_tw_updates: updates > 99 ? '99+' : updates,
    });

  return tools
    .filter(({ id, feature }) => host.tools[id] && (!feature || flagged.includes(id)))
    .filter(({ id }) => id !== 'kelpio' || hasKelpio)
    .map(({ id, entry, image, glyph }) => ({
      id,
      image,
      glyph,
      updates: id === 'watchlists' ? updates : 0,
      open: async () => {
        const route = await host.tools[id]?.();
        if (route) NavigationService.navigate(route, {});
        sendToolsEntryPointClickedEvent(entry);
        if (id === 'kelpio') {
          trackClickKelpioEntryEvent({ eventLocation: KelpioEventLocation.ToolsTab });
        }
      },
    }));
}
