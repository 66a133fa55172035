import { form, query, signedIn } from '../../checks';
import { findOwnMedium } from '../../data/managedListings';
import { mediaOf } from '../../data/media';
import type { Routes } from '../../World';

/** Captions of uploaded photos, and what the moderation says of them. */
export const routes: Routes = (app, world) => {
  const media = mediaOf(world);

  app.put('/v0/media/:id', signedIn(world), async (c) => {
    query(c, 'region');
    const { caption } = await form(c, 'caption');
    const medium = findOwnMedium(c, world, c.req.param('id'));
    medium.caption = caption;
    return c.json({ media: medium.id });
  });

  app.get('/v1/media/moderation/status', signedIn(world), (c) => {
    const { mediaIds } = query(c, 'region', 'mediaIds');
    const results = mediaIds.split(',').map((id) => {
      const isSuspended = media.get(id).statusCode === 'SUSP';
      return {
        mediaId: Number(id),
        moderatedAt: null,
        reasons: isSuspended ? [{ reasonId: 2 }] : [],
      };
    });
    return c.json(results);
  });
};
