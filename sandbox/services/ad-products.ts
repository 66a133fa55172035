import { json, query, refuse, signedIn } from '../checks';
import { creditsOf } from '../data/credits';
import { listingsOf } from '../data/listings';
import type { Routes } from '../World';

export const routes: Routes = (app, world) => {
  const credits = creditsOf(world);

  function listing(id: string | number) {
    const found = listingsOf(world).find((one) => one.id === Number(id));
    if (!found) throw refuse(404, `No listing ${id}.`);
    return found;
  }

  app.use(signedIn(world));

  app.get('/v1/listing', (c) => {
    const { id } = listing(query(c, 'region', 'agentId', 'listingIds').listingIds);
    const products = ['repost', 'zippon', 'zippon-pro'].map((productType) => ({
      productType,
      isActive: false,
      isAuto: false,
    }));
    return c.json([{ listingId: id, products }]);
  });

  app.get('/v1/listing/:id/product/:type/validate', (c) => {
    const { group } = listing(c.req.param('id'));
    return c.json({ errors: group === 'C' ? [{ field: 'photo' }] : [] });
  });

  app.put('/v1/listing/:id/product/:type/toggleNotification', async (c) => {
    listing(c.req.param('id'));
    const { toggleValue } = await json<{ toggleValue: boolean }>(c, 'toggleValue');
    return c.json({ toggleValue });
  });

  app.post('/v1/listing/repost', async (c) => {
    const { listingId, expectedCredit } = await json<{ listingId: number; expectedCredit: number }>(
      c,
      'listingId',
      'expectedCredit',
    );
    if (expectedCredit > credits.ad) return c.json({ status: 3 });
    credits.ad -= expectedCredit;
    listing(listingId).postedAt = Date.now();
    return c.json({ status: 0 });
  });
};
