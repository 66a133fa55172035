import type { Context } from 'hono';
import { json, query, signedIn } from '../checks';
import { creditsOf } from '../data/credits';
import {
  findListing,
  findOwnListing,
  managementOf,
  pricesOf,
  startProduct,
} from '../data/managedListings';
import type { Env, Routes } from '../World';

interface Order {
  listingId: number;
  expectedCredit: number;
}

interface Batch {
  /** In milliseconds. */
  endsAt: number;
  successCount: number;
  failedCount: number;
  failedItems: { listingId: number; errorCode: number }[];
}

/** How soon a listing cannot be reposted again, and how long it takes to repost many. */
const pause = 4 * 60_000;
const batchTime = 1500;

export const routes: Routes = (service, world) => {
  const app = service.basePath('/api');
  const credits = creditsOf(world);
  const management = managementOf(world);
  const batches = new Map<string, Batch>();

  const listing = (id: string | number) => findListing(world, id);

  const refuse = (c: Context, status: number, statusDescription: string) =>
    c.json({ status, statusDescription }, 422);

  app.use(signedIn(world));

  const ownListing = (c: Context<Env>, id: string | number) => findOwnListing(c, world, id);

  app.get('/v1/listing', (c) => {
    const found = listing(query(c, 'region', 'agentId', 'listingIds').listingIds);
    const running = management(found).products;
    const others = ['repost', 'boost-v2', 'lumeno', 'zippon', 'zippon-pro']
      .filter((type) => !running.some(({ productType }) => productType === type))
      .map((productType) => ({ productType, isActive: false, isAuto: false }));
    return c.json([{ listingId: found.id, products: [...running, ...others] }]);
  });

  app.get('/v1/listing/productStatus', (c) => {
    const found = ownListing(c, query(c, 'region', 'agentId', 'listingIds').listingIds);
    const { products } = management(found);
    return c.json([{ listingId: found.id, agentId: found.agentId, products }]);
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

  app.post('/v1/listing/:id/product/:type/activate', async (c) => {
    const { expectedCredit, isAuto } = await json<{ expectedCredit: number; isAuto: boolean }>(
      c,
      'expectedCredit',
      'isAuto',
    );
    const { id, type } = c.req.param();
    const booked = ownListing(c, id);
    const state = management(booked);
    const { charges, pricingInfo } = pricesOf(world, booked);
    const price = pricingInfo[type]?.topupCharges ?? charges[type];
    if (price !== expectedCredit) return refuse(c, 4005, 'The product has another price.');
    if (price > credits.ad) return refuse(c, 10_002, 'There are not enough credits.');
    if (state.products.some((one) => one.productType === type && one.isActive)) {
      return refuse(c, 10_008, 'The product runs already.');
    }
    credits.ad -= price;
    startProduct(world, state, type, price, isAuto);
    return c.json({ status: 0 });
  });

  app.post('/v1/listing/:id/product/:type/renewal', async (c) => {
    const { action } = await json<{ action: string }>(c, 'action');
    const { id, type } = c.req.param();
    const { products } = management(ownListing(c, id));
    const running = products.find(({ productType }) => productType === type);
    if (!running) return refuse(c, 10_009, 'The product does not run.');
    running.isAuto = action === 'enableAuto';
    return c.json({ status: 0 });
  });

  app.post('/v1/listing/repost', async (c) => {
    const { listingId, expectedCredit } = await json<Order>(c, 'listingId', 'expectedCredit');
    const price = pricesOf(world, ownListing(c, listingId)).charges.repost;
    if (price !== expectedCredit) return refuse(c, 4005, 'A repost has another price.');
    const code = repost(c, listingId);
    if (code) return refuse(c, code, 'The listing cannot be reposted.');
    listing(listingId).status = 'ACT';
    return c.json({ status: 0 });
  });

  app.post('/v1/listing/repost/estimate', async (c) => {
    const { listingIds } = await json<{ listingIds: number[] }>(c, 'listingIds');
    const listings = listingIds.map((listingId) => ({
      listingId,
      charges: pricesOf(world, ownListing(c, listingId)).charges,
    }));
    const adcredit = listings.reduce((sum, { charges }) => sum + (charges.repost ?? 0), 0);
    return c.json({ adcredit, listingCount: listings.length, listings });
  });

  /** Why a listing cannot be reposted; nothing once it has been. */
  function repost(c: Context<Env>, id: number) {
    const reposted = ownListing(c, id);
    const price = pricesOf(world, reposted).charges.repost ?? 0;
    if (Date.now() - reposted.postedAt < pause) return 10_006;
    if (price > credits.ad) return 10_002;
    credits.ad -= price;
    reposted.postedAt = Date.now();
    return undefined;
  }

  app.post('/v1/listing/repost/batch', async (c) => {
    const { listingIds } = await json<{ listingIds: number[]; expectedCredit: number }>(
      c,
      'listingIds',
      'expectedCredit',
    );
    const failedItems = listingIds.flatMap((listingId) => {
      const errorCode = repost(c, listingId);
      return errorCode ? [{ listingId, errorCode }] : [];
    });
    const batchId = `batch-${batches.size + 1}`;
    batches.set(batchId, {
      endsAt: Date.now() + batchTime,
      successCount: listingIds.length - failedItems.length,
      failedCount: failedItems.length,
      failedItems,
    });
    return c.json({ status: 0, batchId });
  });

  app.get('/v1/listing/repost/batch/:id', (c) => {
    query(c, 'region', 'agentId', 'origin');
    const batch = batches.get(c.req.param('id'));
    if (!batch) return refuse(c, 404, 'There is no such batch.');
    const { endsAt, ...outcome } = batch;
    return c.json(endsAt > Date.now() ? { status: 'RUNNING' } : { status: 'COMPLETE', ...outcome });
  });

  app.post('/v1/listing/activate', async (c) => {
    const { listingId, expectedCredit } = await json<Order & { userId: number }>(
      c,
      'listingId',
      'expectedCredit',
      'userId',
    );
    const activated = ownListing(c, listingId);
    const price = pricesOf(world, activated).charges.activate;
    if (activated.status === 'ACT') return refuse(c, 10_013, 'The listing is active already.');
    if (price !== expectedCredit) return refuse(c, 4005, 'The listing has another price.');
    if (expectedCredit > credits.ad) return refuse(c, 10_002, 'There are not enough credits.');
    credits.ad -= expectedCredit;
    const now = Date.now();
    Object.assign(activated, { status: 'ACT', postedAt: now, updatedAt: now });
    management(activated).expiresAt = now + 90 * 24 * 60 * 60_000;
    return c.json({ status: 0 });
  });
};
