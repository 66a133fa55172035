import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { query, signedIn } from '../checks';
import { findListing } from '../data/managedListings';
import type { Routes } from '../World';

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
};
