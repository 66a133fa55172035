import { query } from '../../checks';
import { projectsOf } from '../../data/places';
import type { Routes } from '../../World';

/** The buildings of a market by name and address. Searches that name no marketplace go on. */
export const routes: Routes = (app, world) => {
  app.get('/v1/autocomplete', (c, next) => {
    if (!c.req.query('marketplace')) return next();
    const given = query(c, 'marketplace', 'query');
    const groups = given.propertyTypeGroup?.split(',') ?? ['HDB', 'CONDO'];
    const page = Number(given.page ?? 1);
    const found = projectsOf(world)
      .filter(({ typeGroup }) => groups.includes(typeGroup))
      .filter(({ id }) => !given.objectId || String(id) === given.objectId)
      .map((project) => ({
        objectId: project.id,
        objectType: 'PROPERTY',
        displayType: project.typeGroup === 'HDB' ? 'HDB' : 'Condo',
        displayText: project.name,
        displayDescription: `${project.address}, Singapore ${project.postalCode}`,
        properties: { district: project.district, propertyTypeGroup: project.typeGroup },
        totalWeight: 1,
      }))
      .filter(({ displayText, displayDescription }) =>
        `${displayText} ${displayDescription}`
          .toLowerCase()
          .includes(given.query.trim().toLowerCase()),
      );
    return c.json(found.slice((page - 1) * 20, page * 20));
  });
};
