import { createHash } from 'node:crypto';
import { form, json, query, refuse, signedIn } from '../checks';
import { findOwnListing } from '../data/managedListings';
import { fileOf, mediaOf } from '../data/media';
import { reviewsOf } from '../data/verifiedListings';
import type { Routes } from '../World';

const mediaClass = 'VLDOC';

interface Announced {
  ownerId: string;
  name: string;
  md5: string;
}

export const routes: Routes = (app, world) => {
  const media = mediaOf(world);
  const reviews = reviewsOf(world);
  /** The uploads that have been announced, by the key that lets them in. */
  const announced = new Map<string, Announced>();

  /** Whoever has the key may send that one file, without a login. */
  app.post('/uploads', async (c) => {
    const fields = await form(c, 'key');
    const file = fileOf(fields.file);
    const upload = announced.get(fields.key);
    if (!upload || !file) throw refuse(403, 'Nobody has announced this upload.');
    const content = new Uint8Array(await file.arrayBuffer());
    const digest = createHash('md5').update(content).digest('base64');
    if (digest !== upload.md5) throw refuse(400, 'The file has changed on its way.');
    announced.delete(fields.key);
    const { ownerId, name: caption } = upload;
    return c.json(media.add({ ownerId, caption, mediaType: 'DOC', mediaClass, original: file }));
  });

  app.use(signedIn(world));

  app.post('/documents/presigned-url', async (c) => {
    const upload = await json<Announced>(c, 'ownerId', 'name', 'md5');
    findOwnListing(c, world, upload.ownerId);
    const key = crypto.randomUUID();
    announced.set(key, upload);
    const { origin } = new URL(c.req.url);
    return c.json({ url: `${origin}/verified-listing/uploads`, fields: { key } });
  });

  app.get('/applications/verification-status', (c) => {
    const { entityId } = query(c, 'country', 'brand', 'locale', 'entityType', 'entityId');
    const { comments } = reviews.get(findOwnListing(c, world, entityId));
    return c.json({ comments, updatedAt: new Date().toISOString() });
  });

  app.post('/applications', async (c) => {
    query(c, 'country', 'brand', 'locale');
    const { entityId } = await json<{ entityId: number; entityType: string }>(
      c,
      'entityId',
      'entityType',
    );
    const listing = findOwnListing(c, world, entityId);
    if (media.of(entityId, mediaClass).length === 0) throw refuse(422, 'There are no documents.');
    reviews.apply(listing);
    return c.json({ status: 'pending' });
  });
};
