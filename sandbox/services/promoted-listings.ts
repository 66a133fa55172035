import { query, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  /** How a campaign runs unless the agent chooses otherwise. */
  app.get('/v1/promote/:agentId/campaignConfig', (c) => {
    requireOwn(c, c.req.param('agentId'));
    query(c, 'region', 'listingId');
    return c.json({ defaults: { cpm: 5, priority: 'medium', duration: 30 } });
  });
};
