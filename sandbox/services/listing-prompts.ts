/*
 * Answers with the prompts of one agent's listings, each joined with its listing's id. Listings
 * whose prompt has no type are left out, as are other types when the request names some.
 */
import { query, signedIn } from '../checks';
import { listingsOf } from '../data/listings';
import { managementOf } from '../data/managedListings';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/listing/prompts', (c) => {
    const { agentId } = query(c, 'region', 'brand', 'agentId', 'scope');
    const types = c.req.queries('types');
    const prompts = listingsOf(world)
      .filter((listing) => `${listing.agentId}` === agentId)
      .map((listing) => ({ listingId: listing.id, ...managementOf(world)(listing).prompt }))
      .filter(({ type }) => type && (types?.includes(type) ?? true));
    return c.json(prompts);
  });
};
