import { query } from '../../checks';
import { suggestedDistrictsOf } from '../../data/listingReferences';
import { projectsOf } from '../../data/places';
import { prospectsOf } from '../../data/prospects';
import type { Routes } from '../../World';

/** Places of every kind but some. Searches that name what they want go on. */
export const routes: Routes = (app, world) => {
  app.get('/v1/autocomplete', (c, next) => {
    const excluded = c.req.query('objectType!')?.split(',');
    if (!excluded) return next();
    const given = query(c, 'region', 'locale', 'query', 'page', 'limit');
    const [page, limit] = [Number(given.page), Number(given.limit)];

    const ofHomes = prospectsOf(world).flatMap(({ streetName, planningArea, ...home }) => [
      {
        objectId: home.projectId,
        objectType: 'PROPERTY',
        displayType: 'Property',
        displayText: home.row.projectName,
        meta: { latitude: home.latitude, longitude: home.longitude },
      },
      {
        objectId: streetName,
        objectType: 'STREET',
        displayType: 'Street',
        displayText: streetName,
      },
      ...(planningArea
        ? [
            {
              objectId: planningArea,
              objectType: 'HDB_ESTATE',
              displayType: 'HDB estate',
              displayText: planningArea,
            },
          ]
        : []),
    ]);
    const ofProjects = projectsOf(world).map(({ id, name, lat, lon }) => ({
      objectId: id,
      objectType: 'PROPERTY',
      displayType: 'Property',
      displayText: name,
      meta: { latitude: lat, longitude: lon },
    }));
    const places = [...suggestedDistrictsOf(world), ...ofProjects, ...ofHomes];
    const found = [...new Map(places.map((place) => [place.objectId, place])).values()].filter(
      ({ objectType, displayText }) =>
        !excluded.includes(objectType) &&
        displayText.toLowerCase().includes(given.query.trim().toLowerCase()),
    );
    return c.json(found.slice((page - 1) * limit, page * limit));
  });
};
