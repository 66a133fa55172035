import { query, refuse, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

/** The flags that are on for every agent. */
const flags = [
  'DESKORA_NOTIFICATION_CENTER',
  'MOVRIN-904-EPIC-ALL-LISTINGS-EXPERIENCE',
  'PROJECT_PAST_TRANSACTIONS',
  'PROJECT_RECENTLY_TRANSACTED',
  'PROJECT_TALKING_POINTS',
  'PROJECT_VALUATION_JUSTIFICATION',
  'UNIT_OVERVIEW',
  'UNIT_PAST_TRANSACTIONS',
  'UNIT_RECENTLY_TRANSACTED',
  'UNIT_VALUATION_ESTIMATE',
  'agent-profile-v2',
  'edit-listing-location-tips',
  'enable-trendwell-app',
  'insights-dashboard-v2',
  'lcv3-full-rollout',
  'lcv3-native',
  'leads-sse-events',
  'listing-creation-v3',
  'listing-issues-filter',
  'lmv2-listing-rank-v2',
  'lmv2-price-change-icon',
  'lmv2-show-ai-video',
  'mobile-agent-rating',
  'mobile-bulk-actions',
  'mobile-new-messages',
  'native-profile-v2',
  'performanceListingInsights',
  'rvx-notification-settings',
  'unified-ad-product-app',
  'unified-listing-overview-app',
  'unified-reports-page',
  'unified-rvx-app',
  'unifiedLPI',
  'unifiedLpiBuyerSearch',
  'upsell-experiment',
  'verified-leads',
  'zippon-pro-sg',
];

export const features = Object.fromEntries(flags.map((flag) => [flag, true]));

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/agent/:id/features', (c) => {
    const { region } = query(c, 'locale', 'region');
    requireOwn(c, c.req.param('id'));
    if (region !== world.settings.COUNTRY.toUpperCase()) {
      throw refuse(403, 'These are not the features of your market.');
    }
    // Only the register of Malaysia knows whose phone belongs to a licence.
    return c.json({ ...features, 'verified-agents-apps': region === 'MY' });
  });
};
