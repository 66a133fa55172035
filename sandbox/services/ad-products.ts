import { json, query, signedIn } from '../checks';
import { creditsOf } from '../data/credits';
import { findListing, managementOf } from '../data/managedListings';
import type { Routes } from '../World';

interface Order {
  listingId: number;
  expectedCredit: number;
}

export const routes: Routes = (app, world) => {
  const credits = creditsOf(world);

  const listing = (id: string | number) => findListing(world, id);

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
    const { listingId, expectedCredit } = await json<Order>(c, 'listingId', 'expectedCredit');
    if (expectedCredit > credits.ad) return c.json({ status: 3 });
    credits.ad -= expectedCredit;
    listing(listingId).postedAt = Date.now();
    return c.json({ status: 0 });
  });

  app.post('/v1/listing/activate', async (c) => {
    const { listingId, expectedCredit } = await json<Order & { userId: number }>(
      c,
      'listingId',
      'expectedCredit',
      'userId',
    );
    const activated = listing(listingId);
    const refusal = (status: number, statusDescription: string) =>
      c.json({ status, statusDescription }, 422);
    if (activated.status === 'ACT') return refusal(10_008, 'The listing is active already.');
    if (expectedCredit > credits.ad) return refusal(10_002, 'There are not enough credits.');
    credits.ad -= expectedCredit;
    const now = Date.now();
    Object.assign(activated, { status: 'ACT', postedAt: now, updatedAt: now });
    managementOf(world)(activated).expiresAt = now + 90 * 24 * 60 * 60_000;
    return c.json({ status: 0 });
  });
};
