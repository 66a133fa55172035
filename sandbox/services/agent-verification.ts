import { query, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.use(signedIn(world));

  app.get('/agent/kyc', (c) => {
    requireOwn(c, query(c, 'deskoraId', 'agentCountry').deskoraId);
    return c.json({
      data: {
        agentVerificationStatus: 'pending',
        availableSlots: 240,
        licenseNumber: 'REN12345',
        licenseVerified: true,
        recordsSynced: true,
        fullName: c.var.agent.user.fullName,
      },
    });
  });
};
