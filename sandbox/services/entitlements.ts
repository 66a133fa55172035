import { query, refuse, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

/** What the package of every agent holds. Without `deskora-app-entitlement` the app asks for nothing. */
const products: Record<string, { features: Record<string, boolean | string> }> = {
  leadManagement: {
    features: {
      leadQuality: true,
      download: false,
      leadInsights: true,
      label: true,
      leadEnquirerType: true,
    },
  },
  trendwell: {
    features: {
      massCobroke: true,
      share: true,
      priceChange: false,
      hourlyPushNotifications: false,
    },
  },
  zipponPro: { features: { access: true } },
  promotedListing: { features: { access: true } },
  listingCreation: { features: { stateGroup: 'All', coverVideo: true } },
};

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/readonly/agent/entitlements', (c) => {
    const { productKey, agentId } = query(c, 'productKey', 'agentId');
    requireOwn(c, agentId);
    const product = products[productKey];
    if (!product) throw refuse(404, `No product ${productKey}.`);
    return c.json({ data: { entitlements: { products: { [productKey]: product } } } });
  });
};
