import type { SegmentClient } from '@platform/analytics';
import { NOOP } from '@vd/base/constants/defaults';
import { ofMarket } from '@vd/base/constants/markets';
import type { AppStore } from '@vd/domain/AppStore';

type Properties = Readonly<Record<string, unknown>>;

export type SegmentAnalytics = ReturnType<typeof createSegmentAnalytics>;

const region = ofMarket({ sg: 'singapore', my: 'malaysia', th: 'thailand' });

/** What every event tells of the agent and the app. */
const metadataOf = ({ appState, profile }: AppStore) => {
  const { id, accountRule } = profile.profileData.webUser ?? {};
  return {
    language: appState.locale,
    packageType: accountRule?.code,
    accountType: accountRule?.accountType,
    agentId: id,
    platform: 'Mobile App',
    device: 'android',
    marketplace: 'vd',
  };
};

/** The events of the shell. Nobody waits for one, and nobody hears that one was lost. */
export const createSegmentAnalytics = (client: SegmentClient, store: AppStore) => ({
  client,

  /** What the properties say counts over `label` and `action`, and what is known of the agent over both. */
  sendEvent(category: string, event: string, properties?: Properties, label = '', action = '') {
    if (!store.appState.isAnalyticsEnabled) return;
    const own = { category, label, action };
    client.track(event, { ...own, ...properties, ...metadataOf(store) }).catch(NOOP);
  },

  sendNewStructuredEvent(category: string, action?: string, eventData?: unknown, label = '') {
    if (!store.appState.isAnalyticsEnabled) return;
    const details = { ...(!!eventData && { eventData }), metaData: metadataOf(store) };
    client.track(category, { category, label, action, ...details }).catch(NOOP);
  },

  /** Also while the other events are off. */
  sendPageView(screen: string, properties?: Properties) {
    client.screen(screen, { ...properties }).catch(NOOP);
  },

  /** Tells who is logged in. */
  segmentIdentify() {
    const { appState, auth, profile } = store;
    const user = auth.data?.user;
    if (!appState.isAnalyticsEnabled || !user || !profile.profileData.webUser?.id) return;
    client.identify(user.umstid, { agentId: user.agentId, region }).catch(NOOP);
  },
});
