import { query, requireOwn, signedIn } from '../checks';
import type { Routes } from '../World';

/** The agents of a company, by licence. */
const registered: Partial<Record<string, string>> = {
  R012345A: 'Lim Hui Min',
  R023456B: 'Ravi Chandran',
  R034567C: 'Nur Aisyah Binte Osman',
};

export const routes: Routes = (app, world) => {
  app.get('/v1/cea/agent', signedIn(world), (c) => {
    const { deskoraId, licenseId } = query(c, 'deskoraId', 'licenseId');
    requireOwn(c, deskoraId);
    return c.json({ name: registered[licenseId.toUpperCase()] });
  });
};
