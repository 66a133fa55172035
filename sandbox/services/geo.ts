import { query, signedIn } from '../checks';
import { klangValley, placesOf, placeWithParents, writtenId } from '../data/places';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  app.get('/v1/public/geo/locations/level/:level', signedIn(world), (c) => {
    const { limit, parentId, group } = query(c, 'limit');
    const isInGroup = (id: string) =>
      !group ||
      placeWithParents(world, id).some(({ name }) => klangValley.includes(name)) ===
        (group === 'klangvalley');
    const results = placesOf(world).filter(
      (place) =>
        place.level === c.req.param('level') &&
        (!parentId || place.parentId === parentId) &&
        isInGroup(place.id),
    );
    const page = results.slice(0, Number(limit)).map((one) => ({ ...one, id: writtenId(one.id) }));
    return c.json({
      results: page.length > 0 ? page : null,
      pageInfo: { limit: Number(limit), totalCount: results.length, nextPageCursor: null },
    });
  });
};
