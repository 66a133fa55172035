import { query, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/api/v1/product/:type/notificationStatus', (c) => {
    query(c, 'region', 'agentId', 'listingIds');
    const listings = c.req.queries('listingIds') ?? [];
    return c.json(listings.map((listingId) => ({ listingId: Number(listingId), status: false })));
  });
};
