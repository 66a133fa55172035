/*
 * Counts the portal listings that match a search. The query's parameters become one text per name,
 * with repeated values joined by commas, and isFound tests each listing against them.
 */
import { query } from '../checks';
import { isFound, portalListingsOf } from '../data/portalListings';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.get('/v5/listings/count', (c) => {
    query(c, 'locale', 'region');
    // A list comes as one parameter for each of its codes.
    const search = Object.fromEntries(
      Object.entries(c.req.queries()).map(([name, values]) => [name, values.join(',')]),
    );
    const found = portalListingsOf(world).filter((listing) => isFound(listing, search));
    return c.json({ listings_count: found.length });
  });
};
