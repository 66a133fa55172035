import type { Context } from 'hono';
import { json, query, refuse } from '../../checks';
import { campaignsOf } from '../../data/campaigns';
import { type Listing, listingsOf, titleOf } from '../../data/listings';
import {
  findOwnListing,
  groupOf,
  managedListing,
  managementOf,
  nlaPrompts,
  pastStatuses,
  rankOf,
} from '../../data/managedListings';
import { dayOf } from '../../data/performance';
import type { Env, Routes } from '../../World';

const productFlags: Partial<Record<string, string>> = {
  isZippon: 'zippon',
  isBoosted: 'boost-v2',
  isLumeno: 'lumeno',
  isRankedLumeno: 'lumeno',
};

interface Delisting {
  listingIds: number[];
  agentId: number;
  statusCode: string;
}

/** My Listings. What an agent does to a listing is there when it is read again. */
export const routes: Routes = (app, world) => {
  const management = managementOf(world);

  const own = (c: Context<Env>) =>
    listingsOf(world).filter(({ agentId }) => agentId === c.var.agent.user.agentId);

  const ownListing = (c: Context<Env>, id: string | number) => findOwnListing(c, world, id);

  const isPromoted = ({ id }: Listing) =>
    campaignsOf(world).some(
      ({ listingId, statusCode }) => listingId === id && statusCode === 'active',
    );

  /** What each parameter of the query lets through. */
  const filters: Record<string, (listing: Listing, values: string[]) => boolean> = {
    status_code: ({ status }, values) => values.includes(status),
    listing_type: ({ type }, values) => values.includes(type.toLowerCase()),
    market_type: ({ group }, values) =>
      values.includes(group === 'C' ? 'commercial' : 'residential'),
    property_type_group: (listing, values) => values.includes(groupOf(listing)),
    products: (listing, values) =>
      management(listing).products.some(({ productType }) =>
        values.some((flag) => productFlags[flag] === productType),
      ) ||
      (values.includes('isPromotedListing') && isPromoted(listing)),
    maxstartdate: ({ postedAt }, [latest = '']) => dayOf(postedAt) <= latest,
    performance: (listing, values) => values.includes(rankOf(listing).performance),
    hasFeedbackPrompts: (listing) => nlaPrompts.includes(management(listing).prompt?.type ?? ''),
    listing_id_prefix: ({ id }, [prefix = '']) => `${id}`.startsWith(prefix),
    property_name_or_title: (listing, words) =>
      titleOf(listing).toLowerCase().includes(words.join().toLowerCase()),
    listingId: ({ id }, values) => values.includes(`${id}`),
    'listing_id[]': ({ id }, values) => values.includes(`${id}`),
  };

  const sortValues: Partial<Record<string, (listing: Listing) => number | string>> = {
    created_date: (listing) => management(listing).createdAt,
    price: ({ price }) => price,
    floorarea: ({ area }) => area,
    name: ({ name }) => name,
    updated_date: ({ updatedAt }) => updatedAt,
    end_date: (listing) => management(listing).expiresAt,
    quality_score: (listing) => management(listing).qualityScore,
  };

  app.get('/v1/listingManagement', (c) => {
    const { page = '1', limit = '20', sort = '', order, ...asked } = query(c, 'region');
    const sortValue = sortValues[sort] ?? (({ postedAt }: Listing) => postedAt);
    const direction = order === 'asc' ? 1 : -1;
    const found = own(c)
      .filter((listing) =>
        Object.entries(filters).every(
          ([name, lets]) => asked[name] === undefined || lets(listing, asked[name].split(',')),
        ),
      )
      .sort((one, other) => (sortValue(one) < sortValue(other) ? -direction : direction));
    const end = Number(page) * Number(limit);
    return c.json({
      total: found.length,
      listings: found
        .slice(end - Number(limit), end)
        .map((listing) => managedListing(c, world, listing)),
    });
  });

  app.get('/v1/listingManagement/:id', (c) =>
    c.json(managedListing(c, world, ownListing(c, c.req.param('id')))),
  );

  app.patch('/v1/listingManagement/:id', async (c) => {
    const { notes } = await json<{ notes: string }>(c, 'notes');
    management(ownListing(c, c.req.param('id'))).notes = notes;
    return c.json({ status: 'OK' });
  });

  function end(listing: Listing, status: string) {
    Object.assign(listing, { status, updatedAt: Date.now() });
    Object.assign(management(listing), { prompt: undefined, products: [] });
  }

  app.post('/v1/listingManagement/availability-status', async (c) => {
    const { status, listingIds } = await json<{ status: string; listingIds: number[] }>(
      c,
      'status',
      'listingIds',
    );
    for (const listing of listingIds.map((id) => ownListing(c, id))) {
      const type = status === 'in_offer' ? 'IN_OFFER_PROMPT' : undefined;
      management(listing).prompt = type && { type, source: 'INTERNAL', endDate: '2030-12-31' };
      if (status === 'completed') end(listing, 'COMP');
    }
    return c.json({ status: 'OK' });
  });

  app.post('/v1/listingManagement/delist', async (c) => {
    const { listingIds, statusCode } = await json<Delisting>(
      c,
      'listingIds',
      'agentId',
      'statusCode',
    );
    const listings = listingIds.map((id) => ownListing(c, id));
    if (listings.some(({ status }) => status !== 'ACT')) throw refuse(409, 'Not active.');
    for (const listing of listings) end(listing, statusCode);
    return c.json({ status: 'OK' });
  });

  app.delete('/v1/listing/:kind{past|draft}/:id', (c) => {
    const listing = ownListing(c, c.req.param('id'));
    const isPast = pastStatuses.includes(listing.status);
    if (listing.status === 'ACT' || isPast !== (c.req.param('kind') === 'past')) {
      throw refuse(409, 'The listing has another status.');
    }
    const listings = listingsOf(world);
    listings.splice(listings.indexOf(listing), 1);
    return c.json({ status: 'OK' });
  });

  app.get('/v1/listings/korvel-affected-listings', (c) =>
    c.json(
      own(c)
        .slice(2, 3)
        .map(({ id }) => id),
    ),
  );

  app.get('/v1/listings/:id/rank', (c) => c.json(rankOf(ownListing(c, c.req.param('id')))));

  app.get('/v2/listings/rank', (c) => {
    const { listingActivity } = query(c, 'region', 'listingIds');
    const ids = c.req.queries('listingIds') ?? [];
    if (ids.length > 10) throw refuse(400, 'Too many listings.');
    const ranks = ids.map((id) => {
      const { rank, total, updatedAt } = rankOf(ownListing(c, id));
      return [id, { rank: listingActivity ? Math.ceil(rank / 4) : rank, total, updatedAt }];
    });
    return c.json({ rank: Object.fromEntries(ranks) });
  });
};
