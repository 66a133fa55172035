import { form, json, query, refuse, requireOwn, signedIn } from '../checks';
import { agenciesOf } from '../data/agencies';
import { agentRecordsOf } from '../data/agentRecords';
import { suggestedDistrictsOf } from '../data/listingReferences';
import { listingsOf } from '../data/listings';
import { findOwnListing } from '../data/managedListings';
import { fileOf, mediaOf, mediaUrl } from '../data/media';
import { projectsOf } from '../data/places';
import type { Routes } from '../World';
import { features } from './features';
import { routes as addressSearch } from './public-listing/addressSearch';
import { routes as editedMedia } from './public-listing/editedMedia';
import { routes as listingEditor } from './public-listing/listingEditor';
import { routes as placeSearch } from './public-listing/placeSearch';

interface Suggestion {
  objectId: string;
  objectType: string;
  displayType: string;
  displayText: string;
  displayDescription?: string;
}

export const routes: Routes = (app, world) => {
  app.get('/v3/agent/:id', signedIn(world), (c) => {
    query(c, 'region', 'locale');
    const record = agentRecordsOf(world).get(Number(c.req.param('id')));
    if (!record) throw refuse(404, 'No such agent.');
    const photos = mediaOf(world).of(record.id, 'APHO').reverse(); // the newest first
    return c.json({ ...record, photo: photos.map((photo) => mediaUrl(c, photo, 'V550')) });
  });

  app.post('/v0/media', signedIn(world), async (c) => {
    const { mediaFile, videoEmbedHtml, mediaType, mediaClass, ownerId } = await form(
      c,
      'mediaType',
      'mediaClass',
      'statusCode',
      'ownerId',
      'userId',
    );
    if (typeof videoEmbedHtml === 'string') {
      findOwnListing(c, world, ownerId);
      const film = { ownerId, mediaType, mediaClass, caption: '', videoEmbedHtml };
      return c.json({ media: mediaOf(world).add(film).id });
    }
    query(c, 'region');
    requireOwn(c, ownerId);
    const original = fileOf(mediaFile);
    if (!original) throw refuse(400, 'There is no file.');
    const medium = mediaOf(world).add({ ownerId, mediaType, mediaClass, caption: '', original });
    return c.json({ media: medium.id });
  });

  app.get('/v1/agent/:id/features', signedIn(world), (c) => {
    requireOwn(c, c.req.param('id'));
    return c.json(features);
  });

  app.post('/v1/users/resetpassword', async (c) => {
    const { email } = await form(c, 'email', 'region', 'locale');
    return c.json({ success: world.agents.some(({ user }) => user.email === email) });
  });

  addressSearch(app, world);
  placeSearch(app, world);

  /** The districts, and the addresses where there are listings, as far as they are asked for. */
  app.get('/v1/autocomplete', (c) => {
    const given = query(c, 'region', 'locale', 'limit', 'query');
    const { objectType = 'PROPERTY', page = '1' } = given;
    const limit = Number(given.limit);
    const projects = projectsOf(world);
    const addresses = listingsOf(world).map(({ name, address, district }) => ({
      objectId: String(projects.find((project) => project.name === name)?.id),
      objectType: 'PROPERTY',
      displayType: 'Property',
      displayText: name,
      displayDescription: `${address}, ${district}`,
    }));
    const places: Suggestion[] = [...suggestedDistrictsOf(world), ...addresses];
    const found = [...new Map(places.map((place) => [place.displayText, place])).values()]
      .filter((place) => objectType.includes(place.objectType))
      .filter(({ displayText, displayDescription = '' }) =>
        `${displayText} ${displayDescription}`.toLowerCase().includes(given.query.toLowerCase()),
      );
    return c.json(found.slice((Number(page) - 1) * limit, Number(page) * limit));
  });

  listingEditor(app, world);
  editedMedia(app, world);

  app.post('/v1/agency', signedIn(world), async (c) => {
    const { name, ceaLicenseNo } = await form(c, 'name', 'ceaLicenseNo');
    const agencies = agenciesOf(world);
    const agency = { id: 31 + agencies.length, name, ceaLicenseNo };
    agencies.push(agency);
    return c.json(agency);
  });

  app.post('/v1/site-feedback', async (c) => {
    await form(c, 'userAgent');
    return c.json({ success: true });
  });

  const appealed = new Set<string>();
  app.post('/v1/media/moderation/status/:id/appeal', signedIn(world), async (c) => {
    await json<{ comment: string }>(c, 'comment');
    const id = c.req.param('id');
    if (appealed.has(id)) {
      return c.json({ status: 1, result: `Appeal for media id ${id} already exists` }, 400);
    }
    appealed.add(id);
    return c.json({ status: 0 });
  });
};
