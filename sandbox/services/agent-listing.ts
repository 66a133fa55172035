import { query, requireOwn, signedIn } from '../checks';
import { findListing, managedListing, pricesOf } from '../data/managedListings';
import { findPlacement, listingsAt } from '../data/placements';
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

  app.get('/v1/listings', (c) => {
    const given = query(c, 'region', 'agent', 'agentId', 'limit');
    requireOwn(c, given.agentId);
    const { property_id, hdb_estate, district_code, area_code } = given;
    const placement = findPlacement(world, property_id ?? hdb_estate ?? district_code ?? area_code);
    const listings = listingsAt(world, placement, c.var.agent.user.agentId);
    return c.json({ listings: listings.map((one) => managedListing(c, world, one)) });
  });
};
