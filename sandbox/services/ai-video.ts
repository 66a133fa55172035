import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { query, requireOwn, signedIn } from '../checks';
import { findListing } from '../data/managedListings';
import { mediaOf } from '../data/media';
import type { Routes } from '../World';

/** What the photos of a listing show, one after the other. */
const tags = [
  { value: 'Living room', confidence: 94 },
  { value: 'Master bedroom', confidence: 88 },
  { value: 'Kitchen', confidence: 62 },
];

export const routes: Routes = (app, world) => {
  app.get('/files/:name', async (c) =>
    c.body(await readFile(join(__dirname, '../data/tour.mp4')), 200, {
      'Content-Type': 'video/mp4',
    }),
  );

  app.use(signedIn(world));

  app.get('/v1/aivideo/requestRenderAsync', (c) => {
    findListing(world, query(c, 'listingId').listingId);
    return c.json({ status: 'QUEUED' });
  });

  /** The listings for which a video has been asked for. */
  const wanted = new Set<string>();

  app.get('/v1/aivideo/getVideoGenIntent', (c) =>
    c.json({ generateVideo: wanted.has(query(c, 'listingId').listingId) }),
  );

  app.get('/v1/aivideo/updateVideoGenIntent', (c) => {
    wanted.add(query(c, 'listingId').listingId);
    return c.json({ generateVideo: true });
  });

  app.get('/v1/image/analyze', (c) => {
    const { listingId, agentId } = query(c, 'listingId', 'agentId');
    requireOwn(c, agentId);
    const photos = mediaOf(world).of(listingId, 'UPHO');
    return c.json(
      photos.map(({ id }, index) => ({ id, analysisResult: { tag: tags[index % tags.length] } })),
    );
  });
};
