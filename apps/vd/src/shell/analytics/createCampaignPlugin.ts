import type { AnalyticsPlugin } from '@platform/analytics';
import type { Campaign } from '@vd/shell/links/campaign/Campaign';

/** Adds the campaign that brought the agent here to every later event. */
export function createCampaignPlugin() {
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
