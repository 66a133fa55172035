import { signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/v1/users/profile', (c) => {
    const { agentId, umstid } = c.var.agent.user;
    return c.json({
      id: agentId,
      trackingId: umstid,
      account: { type: 'INDIVIDUAL', subType: 'AGENT' },
      packageInfo: { code: 'PREMIUM', description: 'Premium' },
      permissions: { listing: { canEdit: true, permission: { categoryType: ['R', 'C'] } } },
      externalAttributes: [{ listerId: 700_000 + agentId }],
    });
  });
};
