import { json, refuse } from '../checks';
import { accountOperations } from '../data/orlenta/account';
import { creditUsageOperations } from '../data/orlenta/creditUsage';
import { dashboardOperations } from '../data/orlenta/dashboard';
import { leadOperations } from '../data/orlenta/leads';
import { signedInByCookies } from '../data/orlenta/logins';
import { graphql } from '../graphql';
import type { Routes } from '../World';

/** What the second brand's app asks in GraphQL, and its photos. */
export const routes: Routes = (app, world) => {
  const photos = new Map<string, { file: File; rotate: number }>();

  app.use(signedInByCookies(world));

  app.post(
    '/pro/pelmo/graphql',
    graphql({
      ...accountOperations,
      ...creditUsageOperations(world),
      ...dashboardOperations(world),
      ...leadOperations(world),
    }),
  );

  app.on('POST', ['/pro/pelmo/image', '/pro/pelmo/image/upload360'], async (c) => {
    const { photo } = await c.req.parseBody();
    if (!(photo instanceof File)) throw refuse(400, 'Missing: photo');
    const key = `photos/${photos.size + 1}.jpg`;
    photos.set(key, { file: photo, rotate: 0 });
    return c.json({
      storage: { Location: `${c.req.url}/${key}`, key },
      image: { width: 1024, height: 768 },
    });
  });

  app.put('/pro/pelmo/image', async (c) => {
    const { metadata } = await json<{ metadata: { name: string; PI: { rotate: number } } }>(
      c,
      'metadata',
    );
    const photo = photos.get(metadata.name);
    if (!photo) throw refuse(404, `There is no photo ${metadata.name}.`);
    photo.rotate = metadata.PI.rotate;
    return c.json({
      storage: { Location: `${c.req.url}/${metadata.name}`, key: metadata.name },
      image: { width: 768, height: 1024 },
    });
  });
};
