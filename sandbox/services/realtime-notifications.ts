import type { Context } from 'hono';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import { enquirerOf } from '../data/enquirers';
import { areaText, priceText, titleOf, typeText } from '../data/listings';
import { mediaOf, mediaUrl } from '../data/media';
import type { PortalListing, Search } from '../data/portalListings';
import {
  createWatchlist,
  type Notification,
  type Watchlist,
  watchlistsOf,
} from '../data/watchlists';
import type { Env, Routes } from '../World';

const pageOf = <Item>(items: readonly Item[], { page = '1', pageSize = '20' }) => {
  const [number, size] = [Number(page), Number(pageSize)];
  return {
    items: items.slice((number - 1) * size, number * size),
    pagination: {
      page: number,
      pageSize: size,
      totalRecords: items.length,
      totalPages: Math.ceil(items.length / size),
      hasNext: number * size < items.length,
    },
  };
};

const groupNames: Partial<Record<string, string>> = { H: 'HDB', N: 'Condo', L: 'Landed house' };

export const routes: Routes = (app, world) => {
  const watchlists = watchlistsOf(world);
  const media = mediaOf(world);
  const withoutSummary = new Set<number>();

  app.use(signedIn(world));
  app.use(async (c, next) => {
    requireOwn(c, query(c, 'agentId', 'locale', 'region').agentId);
    await next();
  });

  const own = (c: Context<Env>) =>
    watchlists.filter(({ agentId }) => agentId === c.var.agent.user.agentId);

  function find(c: Context<Env>, id = c.req.param('id')) {
    const watchlist = own(c).find(({ watchlistId }) => watchlistId === id);
    if (!watchlist) throw refuse(404, 'There is no such watchlist.');
    return watchlist;
  }

  const recordOf = ({ notifications, unread, agentId, ...watchlist }: Watchlist) => ({
    ...watchlist,
    hasUnreadNotifications: unread > 0,
  });

  const listingRecord = (c: Context, one: PortalListing) => {
    const lister = enquirerOf(world, one.id % 97);
    const cover = media.coverOf(one.modelId)[0];
    const page = `${world.settings.ORIGINS['portal-web']}/listing/${one.id}`;
    return {
      listingId: one.id,
      localizedTitle: titleOf(one),
      typeText: typeText(one),
      address: one.address === one.name ? one.district : `${one.address}, ${one.district}`,
      price: { pretty: priceText(world, one) },
      bedrooms: one.bedrooms,
      bathrooms: one.bathrooms,
      floorArea: areaText(world, one),
      photo: cover && mediaUrl(c, cover, 'V550'),
      urls: { listing: { desktop: page, mobile: `${page}?mobile` } },
      agent: {
        id: 2000 + (one.id % 97),
        name: lister.consumerName ?? 'Wei Ling Tan',
        mobile: lister.consumerMobile ?? '+65 8123 4567',
      },
    };
  };

  const notificationRecord = (c: Context, { listing, ...notification }: Notification) => ({
    ...notification,
    listingDetails: listingRecord(c, listing),
  });

  app.get('/v1/watchlists/hasWatchlists', (c) =>
    c.json({ isSuccess: true, data: { hasWatchlists: own(c).length > 0 } }),
  );

  app.get('/v1/watchlists/notifications/unreadCount', (c) => {
    const count = own(c).reduce((sum, { unread }) => sum + unread, 0);
    return c.json({ isSuccess: true, data: { count } });
  });

  app.get('/v1/watchlists/notifications', (c) => {
    const { watchlistId, type, ...page } = query(c, 'watchlistId');
    const { notifications } = find(c, watchlistId);
    const ofType = (name: string) => notifications.filter((one) => one.type === name).length;
    const { items, pagination } = pageOf(
      notifications.filter((one) => !type || type.split(',').includes(one.type)),
      page,
    );
    return c.json({
      isSuccess: true,
      data: {
        notifications: items.map((one) => notificationRecord(c, one)),
        notificationsCount: {
          listingAddition: ofType('listing_addition'),
          listingPriceChange: ofType('listing_price_change'),
        },
      },
      pagination,
    });
  });

  app.get('/v1/watchlists', (c) => {
    const { watchlistId, ...page } = query(c);
    const { items, pagination } = pageOf(
      own(c).filter((one) => !watchlistId || one.watchlistId === watchlistId),
      page,
    );
    return c.json({ isSuccess: true, data: items.map(recordOf), pagination });
  });

  const sameCriteria = (one: Search, other: Search) => {
    const sorted = (search: Search) => JSON.stringify(Object.entries(search).sort());
    return sorted(one) === sorted(other);
  };

  app.post('/v1/watchlists/exist', async (c) => {
    const criteria = await json<Search>(c);
    const isKnown = own(c).some((one) => sameCriteria(one.selectionCriteria, criteria));
    return c.json({ isSuccess: !isKnown });
  });

  app.post('/v1/watchlists/getMetaData', async (c) => {
    const { displayTexts, ...criteria } = await json<{
      displayTexts: { location?: string; agent?: string };
      listingType?: string;
      propertyTypeGroup?: string;
      bedrooms?: string;
    }>(c, 'displayTexts');
    const kind = groupNames[criteria.propertyTypeGroup ?? ''] ?? 'Property';
    const name = `${kind} for ${criteria.listingType}`;
    const { location, agent } = displayTexts;
    const parts = [
      location ? `${name} in ${location}` : name,
      criteria.bedrooms && `${criteria.bedrooms.replaceAll(',', ', ')} bedrooms`,
      agent && `listed by ${agent}`,
    ];
    return c.json({
      isSuccess: true,
      data: {
        watchlistName: (location ? `${name}, ${location}` : name).slice(0, 50),
        selectionCriteriaText: parts.filter(Boolean).join(', '),
      },
    });
  });

  app.post('/v1/watchlists', async (c) => {
    const given = await json<
      Pick<
        Watchlist,
        'watchlistName' | 'selectionCriteria' | 'selectionCriteriaText' | 'locationDisplayText'
      >
    >(c, 'watchlistName', 'selectionCriteria');
    const { agentId } = c.var.agent.user;
    const watchlist = createWatchlist(world, { ...given, agentId });
    watchlists.unshift(watchlist);
    const { watchlistId, notifyOn } = watchlist;
    return c.json({ isSuccess: true, data: { watchlistId }, notifyOn });
  });

  app.patch('/v1/watchlists/notifications/disable', (c) => {
    for (const one of own(c)) one.notifyOn = { listingAddition: false, listingPriceChange: false };
    return c.json({ isSuccess: true });
  });

  app.patch('/v1/watchlists/updateReadStatus/:id', (c) => {
    find(c).unread = 0;
    return c.json({ isSuccess: true });
  });

  app.patch('/v1/watchlists/:id', async (c) => {
    Object.assign(find(c), await json<Pick<Watchlist, 'watchlistName' | 'notifyOn'>>(c));
    return c.json({ isSuccess: true });
  });

  app.delete('/v1/watchlists/:id', (c) => {
    watchlists.splice(watchlists.indexOf(find(c)), 1);
    return c.json({ isSuccess: true });
  });

  app.get('/v1/summary/settings', (c) =>
    c.json({
      isSuccess: true,
      data: { isEnabled: !withoutSummary.has(c.var.agent.user.agentId) },
    }),
  );

  app.patch('/v1/summary/settings', async (c) => {
    const { isEnabled } = await json<{ isEnabled: boolean }>(c, 'isEnabled');
    const { agentId } = c.var.agent.user;
    if (isEnabled) withoutSummary.delete(agentId);
    else withoutSummary.add(agentId);
    return c.json({ isSuccess: true });
  });

  app.post('/v1/notification/trendwell/notify/whatsapp', async (c) => {
    const { watchlistId } = await json<{ watchlistId: string; enquiries: object[] }>(
      c,
      'watchlistId',
      'enquiries',
    );
    find(c, watchlistId);
    return c.json({ isSuccess: true });
  });

  app.patch('/v1/notification/trendwell/cobroke/enquiryDate', (c) => {
    const { watchlistId, listingIds } = query(c, 'watchlistId', 'listingIds');
    const ids = listingIds.split(',');
    for (const one of find(c, watchlistId).notifications) {
      if (ids.includes(String(one.listing.id))) one.cobrokeEnquiryDate = new Date().toISOString();
    }
    return c.json({ isSuccess: true });
  });
};
