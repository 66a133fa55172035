import { query, refuse, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/agent-feedback/agent/reviewOverview', (c) => {
    const { agentId, region } = query(c, 'agentId', 'region', 'locale');
    requireOwn(c, agentId);
    if (region !== world.settings.COUNTRY.toUpperCase()) {
      throw refuse(403, 'These are not the reviews of your market.');
    }
    return c.json({
      responseData: { averageRating: 4.6, reviewsReceived: 12, reviewsChallenged: 1 },
    });
  });
};
