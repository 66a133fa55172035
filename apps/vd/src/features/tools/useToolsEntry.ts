import {
  KelpioEventLocation,
  useKelpioAccess,
  useKelpioAnalytics,
} from '@feature/kelpio/src/access';
import { useIsFocused } from '@react-navigation/native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import {
  CANVASSER_FILTER_SCREEN,
  CANVASSER_WELCOME_SCREEN,
  KELPIO_SCREEN,
} from '@vd/base/navigation/routes';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { trendwellServiceOf } from '@vd/features/watchlists/stores/TrendwellService';
import { useEffect } from 'react';
import { tools } from './tools';

const isKelpioSold = tools.some(({ route }) => route === KELPIO_SCREEN);

/** The tools that the agent has, and how to open them. The caller observes the stores. */
export function useToolsEntry() {
  const store = useStore();
  const { features } = store;
  const { toolsAnalytics } = useAnalytics();

  const isFocused = useIsFocused();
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

  const beginCanvasser = async () => {
    const [{ canvasserStoreOf }, { introduction }] = await Promise.all([
      import('@vd/features/canvasser/store/CanvasserStore'),
      import('@vd/features/canvasser/welcome/introduction'),
    ]);
    canvasserStoreOf(store).clear();
    return (await introduction.hasBeenSeen()) ? CANVASSER_FILTER_SCREEN : CANVASSER_WELCOME_SCREEN;
  };

  const canvasserOnPress = async () => {
    // Code that could not be loaded is asked for again by the screen.
    const route = await beginCanvasser().catch(() => CANVASSER_WELCOME_SCREEN);
    NavigationService.navigate(route, {});
    sendToolsEntryPointClickedEvent('Canvasser');
  };

  return tools
    .filter(({ feature }) => !feature || features.data[feature])
    .filter(({ route }) => route !== KELPIO_SCREEN || hasKelpio)
    .map(({ id, entry, route, image, glyph }) => ({
      id,
      image,
      glyph,
      updates: id === 'watchlists' ? updates : 0,
      open:
        route === CANVASSER_WELCOME_SCREEN
          ? canvasserOnPress
          : () => {
              NavigationService.navigate(route, {});
              sendToolsEntryPointClickedEvent(entry);
              if (route === KELPIO_SCREEN) {
                trackClickKelpioEntryEvent({ eventLocation: KelpioEventLocation.ToolsTab });
              }
            },
    }));
}
