import { query } from '../checks';
import { agenciesOf } from '../data/agencies';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.get('/v2/search', (c) => {
    const given = query(c, 'marketplace', 'objectType', 'query', 'limit');
    const found = agenciesOf(world)
      .filter(({ name }) => name.toLowerCase().includes(given.query.toLowerCase()))
      .slice(0, Number(given.limit))
      .map(({ id, name, ceaLicenseNo }) => ({
        objectId: String(id),
        objectType: given.objectType,
        displayText: { en: name },
        meta: { licenseId: ceaLicenseNo },
      }));
    return c.json(found);
  });
};
