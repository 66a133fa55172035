import { query, refuse, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/agent-feedback/agent/reviewOverview', (c) => {
    const { agentId, region } = query(c, 'agentId', 'region', 'locale');
    const isOwn = Number(agentId) === c.var.agent.user.agentId;
    if (!isOwn || region !== world.settings.COUNTRY.toUpperCase()) {
      throw refuse(403, 'These are not your reviews.');
    }
    return c.json({
      responseData: { averageRating: 4.6, reviewsReceived: 12, reviewsChallenged: 1 },
    });
  });
};
