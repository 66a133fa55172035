import { query, signedIn } from '../checks';
import { findListing, pricesOf } from '../data/managedListings';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/:country/listingPrices', (c) => {
    query(c, 'listingIds');
    const ids = c.req.queries('listingIds')?.flatMap((given) => given.split(',')) ?? [];
    const result = ids.map((id) => {
      const { charges } = pricesOf(world, findListing(world, id));
      return { listingId: Number(id), charges };
    });
    return c.json({ result });
  });
};
