import { AgentScope } from '@core/lifecycle';
import { type AnalyticsPlugin, segmentClient } from '@platform/analytics';
import { useStore } from '@vd/domain/useStore';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import type { Campaign } from './campaign/Campaign';
import { useUtmCampaign } from './campaign/UTMProvider';
import { createSegmentAnalytics } from './createSegmentAnalytics';
import { segmentAnalyticsContext } from './segmentAnalyticsContext';

const logEvent: AnalyticsPlugin = (event) => {
  console.info('Analytics', event);
  return event;
};

/** The operations never change, so that no screen draws itself again for them. */
export function SegmentAnalyticsProvider({ children }: PropsWithChildren) {
  const store = useStore();
  const { campaign, isCampaignValid } = useUtmCampaign();
  const [campaignPlugin] = useState(createCampaignPlugin);
  const analytics = useMemo(() => createSegmentAnalytics(segmentClient, store), [store]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the client never lets a plug-in go
  useEffect(() => {
    if (store.appState.isAutomationMode) segmentClient.add(logEvent);
    segmentClient.add(campaignPlugin.enrich);
  }, []);

  // The next agent's events must not carry this one's name. The device keeps its anonymous id.
  useEffect(() => AgentScope.add(() => segmentClient.reset(false)), []);

  useEffect(
    () => campaignPlugin.updateCampaignContext(isCampaignValid(campaign) ? campaign : undefined),
    [campaignPlugin, campaign, isCampaignValid],
  );

  return (
    <segmentAnalyticsContext.Provider value={analytics}>
      {children}
    </segmentAnalyticsContext.Provider>
  );
}

/** Adds the campaign that brought the agent here to every later event. */
function createCampaignPlugin() {
  let campaign: Campaign | undefined;
  const enrich: AnalyticsPlugin = (event) =>
    campaign ? { ...event, context: { ...event.context, campaign } } : event;
  return {
    enrich,
    updateCampaignContext(next?: Campaign) {
      campaign = next;
    },
  };
}
