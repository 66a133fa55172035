import { query, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/search/agent/public', (c) => {
    const { name, limit, page } = query(c, 'name', 'limit', 'page');
    const docs = world.agents
      .filter(({ user }) => user.fullName.toLowerCase().includes(name.toLowerCase()))
      .map(({ user }) => ({
        agentId: user.agentId,
        agentName: user.fullName,
        agencyName: 'Harbour & Hill Realty',
        licenseNo: 'R012345A',
      }));
    return c.json({
      docs: docs.slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit)),
    });
  });
};
