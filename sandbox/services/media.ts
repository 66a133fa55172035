/*
 * Keeps the media store reachable over HTTP: it takes uploads as forms, hands out URLs for their
 * views, and serves the bytes behind those URLs. All handlers work on the one store from mediaOf
 * and change its objects in place, so a later request sees an edit at once. The order of
 * registration matters, both for the sign-in check and for the two handlers that share POST
 * /v0/original.
 */
import { form, json, query, refuse, signedIn } from '../checks';
import { contentOf, fileOf, type Medium, mediaOf, mediaUrl } from '../data/media';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  const media = mediaOf(world);

  // Registered ahead of signedIn, so files are served without that check: Hono runs matching
  // handlers in the order they were added.
  app.get('/files/:id/:view/:name?', async (c) => {
    const content = await contentOf(media.get(c.req.param('id')), c.req.param('view'));
    return c.body(await content.arrayBuffer(), 200, { 'Content-Type': content.type });
  });

  app.use(signedIn(world));

  /** A form for a medium that is there already changes it. */
  app.post('/v0/original', async (c, next) => {
    // Without this header the request falls through to the next handler on the same path, which
    // creates a medium instead.
    if (c.req.header('php-fake-patch') !== '1') return next();
    const medium = media.get(query(c, 'mediaId').mediaId);
    const { thumbnail } = await form(c);
    medium.thumbnail = fileOf(thumbnail) ?? medium.thumbnail;
    return c.json({ media: medium.id, thumbnailUrl: mediaUrl(c, medium, 'thumbnail') });
  });

  app.post('/v0/original', async (c) => {
    const fields = await form(c, 'ownerId', 'mediaType', 'mediaClass', 'source', 'statusCode');
    const original = fileOf(fields.mediaFile);
    const videoEmbedHtml = fields.videoEmbedHtml as string | undefined;
    if (!original && !videoEmbedHtml) throw refuse(400, 'Missing: mediaFile');
    // A sortOrder that is absent or empty leaves the key out altogether; the text "0" is truthy,
    // so it is kept as 0.
    const medium = media.add({
      ownerId: fields.ownerId,
      mediaType: fields.mediaType,
      mediaClass: fields.mediaClass,
      statusCode: fields.statusCode,
      caption: String(fields.caption ?? ''),
      ...(fields.sortOrder && { sortOrder: Number(fields.sortOrder) }),
      original,
      modified: fileOf(fields.modifiedFile),
      videoEmbedHtml,
    });
    const isVideo = ['MOVIE', 'VTOUR'].includes(medium.mediaType);
    const urlsOf = (...views: string[]) =>
      Object.fromEntries(views.map((view) => [view, mediaUrl(c, medium, view)]));
    return c.json({
      media: medium.id,
      sortOrder: medium.sortOrder,
      statusCode: medium.statusCode,
      mimeType: original?.type,
      cdn: original
        ? {
            ...urlsOf('original'),
            ...(medium.modified && urlsOf('modified')),
            ...(isVideo && urlsOf('converted', 'thumbnail')),
          }
        : { original: mediaUrl(c, medium, 'thumbnail') },
      ...(isVideo && { s3Files: { media: { converted: [mediaUrl(c, medium, 'converted')] } } }),
    });
  });

  app.put('/v0/original/:id', async (c) => {
    const { sortOrder, caption, isCover, statusCode } = await json<Partial<Medium>>(c);
    const medium = media.get(c.req.param('id'));
    if (isCover) {
      // Place 1 is left free for the cover, which takes it only if the request sends that
      // sortOrder. Others met in the order 1, 2, 5 end at 2, 3, 5: the gap absorbs the shift.
      let place = 1;
      for (const other of media.of(medium.ownerId, medium.mediaClass)) {
        if (other === medium) continue;
        // Others move back only as far as they must.
        place = Math.max(place + 1, other.sortOrder);
        Object.assign(other, { isCover: false, sortOrder: place });
      }
    }
    const changes = { sortOrder, caption, isCover, statusCode };
    // Fields that were not sent must be dropped, or Object.assign would overwrite stored values
    // with undefined. False, 0 and an empty caption still go through.
    const given = Object.entries(changes).filter(([, value]) => value !== undefined);
    Object.assign(medium, Object.fromEntries(given));
    return c.json({ media: medium.id });
  });

  app.delete('/v0/original/:id', (c) => {
    media.remove(c.req.param('id'));
    return c.json({ success: true });
  });

  app.post('/v1/media/rotate', async (c) => {
    const { data } = await json<{ data: { mediaId: number; angle: number }[] }>(c, 'data');
    // The angle replaces the stored one and is not added to it: sending 90 twice leaves 90.
    for (const { mediaId, angle } of data) media.get(mediaId).angle = angle;
    return c.json({ success: true });
  });
};
