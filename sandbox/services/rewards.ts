import { refuse, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/:country/allyloop-rewards/agents/:id', (c) => {
    const { country, id } = c.req.param();
    const { agentId } = c.var.agent.user;
    if (country !== world.settings.COUNTRY || Number(id) !== agentId) {
      throw refuse(404, 'No rewards.');
    }
    return c.json({
      id: agentId,
      tier: {
        code: 'GOLD',
        rewardUrl: `${world.settings.ORIGINS['help-web']}/collect-points`,
        tierRewardUrl: `${world.settings.ORIGINS['help-web']}/agent-offers`,
      },
      rewardPoint: 2480,
      nextUpdate: { date: '2030-01-01' },
    });
  });
};
