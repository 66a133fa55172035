import type { Context } from 'hono';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import { leadsOf } from '../data/leads';
import { areaText, type Listing, listingsOf, propertyTypeText, typeText } from '../data/listings';
import { rankOf } from '../data/managedListings';
import { mediaOf, mediaUrl } from '../data/media';
import { pdfOf } from '../data/pdfOf';
import { dayOf, daysAgo, performanceOf, totalsOf } from '../data/performance';
import { byProject, medianOf, type Sale, salesOf } from '../data/sales';
import { type Env, type Routes, shared } from '../World';
import { routes as homeInsights } from './agent-insights/homeInsights';
import { routes as prospects } from './agent-insights/prospects';
import { routes as summaries } from './agent-insights/summaries';

const adProducts = [
  'zippon',
  'zipponPro',
  'featured',
  'repost',
  'promoted',
  'boost',
  'lumeno',
  'superboost',
];

/** What one unit of floor area costs in the middle of the market. */
const areaPrices = { sg: 1450, my: 620, th: 118_000 };

const isTooDear = ({ id }: Pick<Listing, 'id'>) => id % 3 === 1;

/** What homes like a listing ask for, whatever its own agent makes of its price. */
const usualPricesOf = shared(
  (world) =>
    new Map(listingsOf(world).map((one) => [one.id, one.price * (isTooDear(one) ? 0.85 : 1)])),
);

export const routes: Routes = (app, world) => {
  const files = new Map<string, { content: string; type: string }>();

  /** Keeps a file for download. Whoever has its address may read it. */
  function publish(c: Context, name: string, content: string, type: string) {
    const key = `${files.size + 1}-${name}`;
    files.set(key, { content, type });
    return `${new URL(c.req.url).origin}/agent-insights/files/${key}`;
  }

  app.get('/files/:key', (c) => {
    const file = files.get(c.req.param('key'));
    if (!file) throw refuse(404, 'No such file.');
    return c.body(file.content, 200, { 'Content-Type': file.type });
  });

  app.use(signedIn(world));
  homeInsights(app, world);
  prospects(app, world, publish);
  summaries(app, world);
  app.use('/v1/:part{agents|kelpio}/:agentId/*', async (c, next) => {
    requireOwn(c, c.req.param('agentId'));
    await next();
  });

  function ownListing(c: Context<Env>, id: string) {
    const listing = listingsOf(world).find((one) => one.id === Number(id));
    if (listing?.agentId !== c.var.agent.user.agentId) throw refuse(404, `No listing ${id}.`);
    return listing;
  }

  /** The rows of the report on all listings, as filtered and sorted by the query. */
  function reportOf(c: Context<Env>) {
    const given = query(c, 'sortBy', 'sortOrder');
    const { transactionType = 'ALL', propertyType = 'ALL', searchQuery = '' } = given;
    const start =
      given.fromDate ?? daysAgo(parseInt(given.dateRange ?? given.rangeFilter ?? '', 10));
    const isWanted = (one: Listing) =>
      one.agentId === c.var.agent.user.agentId &&
      one.status !== 'DRAFT' &&
      (given.listingStatus?.split(',').includes(one.status) ?? true) &&
      [one.type, 'ALL'].includes(transactionType) &&
      [one.group === 'C' ? 'COMMERCIAL' : 'RESIDENTIAL', 'ALL'].includes(propertyType) &&
      `${one.name} ${one.address} ${one.district}`
        .toLowerCase()
        .includes(searchQuery.toLowerCase());
    const end = given.toDate ?? daysAgo(0);
    const sortBy = given.sortBy as 'date' | 'impressions' | 'views' | 'leads';
    return listingsOf(world)
      .filter(isWanted)
      .map((listing) => ({
        listing,
        date: listing.postedAt,
        ...totalsOf(performanceOf(leadsOf(world), listing, start.slice(0, 10), end.slice(0, 10))),
      }))
      .sort((one, other) => other[sortBy] - one[sortBy]);
  }

  app.get('/v1/agents/:agentId/listings/performance', (c) => {
    const [page, limit] = [Number(c.req.query('page') ?? 1), Number(c.req.query('limit') ?? 20)];
    const rows = reportOf(c);
    const data = rows
      .slice((page - 1) * limit, page * limit)
      .map(({ listing: one, impressions, views, leads }) => ({
        listingId: one.id,
        propertyName: one.name,
        district: one.district,
        region: world.settings.COUNTRY === 'sg' ? 'Singapore' : one.region,
        area: one.district,
        image: mediaOf(world)
          .of(one.id, 'UPHO')
          .map((photo) => ({ url: mediaUrl(c, photo, 'V350') }))[0],
        impression: impressions,
        views,
        leads,
        price: one.price,
        transactionType: typeText(one),
        listedDate: dayOf(one.postedAt),
        propertyType: propertyTypeText(one),
        bedrooms: one.bedrooms,
        propertySize: areaText(world, one),
      }));
    return c.json({ data, total: rows.length, page, limit });
  });

  app.post('/v1/agents/:agentId/listings/performance/export', (c) => {
    const lines = reportOf(c).map(({ listing, impressions, views, leads }) =>
      [listing.id, `"${listing.name}"`, impressions, views, leads].join(),
    );
    const table = ['Listing ID,Name,Impressions,Views,Leads', ...lines].join('\n');
    return c.json({ downloadUrl: publish(c, 'listings.csv', table, 'text/csv') });
  });

  app.get('/v1/listing-performance/rank', (c) => {
    const ids = query(c, 'region', 'agentId', 'listingIds').listingIds.split(',');
    const results = ids.map((id) => ({ listingId: Number(id), ...rankOf(ownListing(c, id)) }));
    return c.json({ results });
  });

  function overviewOf(c: Context<Env>) {
    const request = query(c, 'region', 'locale', 'listing_id', 'agent_id');
    const listing = ownListing(c, request.listing_id);
    const startDate = request.start_date || daysAgo(7);
    const endDate = request.end_date || daysAgo(0);
    const days = performanceOf(leadsOf(world), listing, startDate, endDate);
    const { impressions, views, leads } = totalsOf(days);
    const ingestedAt = new Date(Date.now() - 40 * 60_000).toISOString();
    return {
      totalImpressions: impressions,
      totalViews: views,
      totalLeads: leads,
      dateRange: { startDate, endDate },
      trendData: days.map(({ products, ...counts }) => ({
        ...counts,
        ...Object.fromEntries(adProducts.map((name) => [name, products.includes(name)])),
        ingestedAt,
      })),
      adProductDates: Object.fromEntries(
        adProducts.map((name) => [
          name,
          days.filter(({ products }) => products.includes(name)).map(({ date }) => date),
        ]),
      ),
    };
  }

  app.get('/v2/listing-performance/overview', (c) => c.json({ overview: overviewOf(c) }));
  app.get('/v3/listing-performance/overview', (c) =>
    c.json({ results: [{ overview: overviewOf(c) }] }),
  );

  app.get('/v1/listing-updates', (c) => {
    const { listingId, fromDate, toDate } = query(
      c,
      'country',
      'agentId',
      'listingId',
      'fromDate',
      'toDate',
    );
    ownListing(c, listingId);
    const dates = [daysAgo(33), daysAgo(4)].filter((date) => date >= fromDate && date <= toDate);
    return c.json({ listingId, country: world.settings.COUNTRY, priceUpdateDates: dates });
  });

  app.post('/v1/listing-performance/feedback', async (c) => {
    await json<{ listingId: string; feedbackType: string }>(c, 'listingId', 'feedbackType');
    return c.json({ success: true });
  });

  app.get('/v2/listing-performance/views-breakdown', (c) => {
    const request = query(c, 'agent_id', 'country_code', 'listing_id', 'start_date', 'end_date');
    const listing = ownListing(c, request.listing_id);
    const { views } = totalsOf(
      performanceOf(leadsOf(world), listing, request.start_date, request.end_date),
    );
    const part = (share: number) => Math.round(views * share);
    const summary = {
      totalGalleryCount: part(0.72),
      totalFloorPlanCount: part(0.31),
      totalDescriptionCount: part(0.44),
      totalMapCount: part(0.19),
      totalShortlistCount: part(0.06),
      totalShareCount: part(0.03),
    };
    const { listing_id: listingId, agent_id: agentId, country_code: countryCode } = request;
    return c.json({ data: { listingId, agentId, countryCode, summary } });
  });

  app.get('/v1/listing-insights/similar-listings', (c) => {
    const { listingId, dateRange = '60' } = query(c, 'listingId', 'country');
    const { id, area } = ownListing(c, listingId);
    const usual = usualPricesOf(world).get(id) ?? 0;
    const prices = { minPrice: usual * 0.88, maxPrice: usual * 1.08, medianPrice: usual * 0.97 };
    const perArea = Object.entries(prices).map(([name, value]) => [
      name.replace('Price', 'Psf'),
      Math.round(value / area),
    ]);
    return c.json({
      listingId: id,
      timePeriod: `${dateRange} days`,
      viewPerformance: '-12%',
      impressionPerformance: isTooDear({ id }) ? '-9%' : '+8%',
      similarListingCount: 4,
      similarListings: {
        ...Object.fromEntries(
          Object.entries(prices).map(([name, value]) => [name, Math.round(value)]),
        ),
        ...Object.fromEntries(perArea),
        similarListingIds: [1, 2, 3, 4].map((step) => id + 100 + step),
      },
      createdDate: new Date().toISOString(),
      level: 'h3_res_7',
    });
  });

  app.get('/v1/listing/price-change', (c) => {
    const request = query(c, 'agent_id', 'listing_id', 'fromDate', 'toDate');
    const { price } = ownListing(c, request.listing_id);
    const changes = [
      { date: daysAgo(33), oldPrice: Math.round(price * 1.06), newPrice: Math.round(price * 1.02) },
      { date: daysAgo(4), oldPrice: Math.round(price * 1.02), newPrice: price },
    ];
    const [from, to] = [request.fromDate.slice(0, 10), request.toDate.slice(0, 10)];
    return c.json({ data: changes.filter(({ date }) => date >= from && date <= to) });
  });

  app.get('/v1/listing-performance/buyer-search-recommendation', (c) => {
    ownListing(c, query(c, 'agentId', 'listingId', 'dateRange').listingId);
    return c.json({
      data: [
        { dayOfWeek: 'Tuesday', startTime: '20:00', endTime: '22:00' },
        { dayOfWeek: 'Sunday', startTime: '10:00', endTime: '12:00' },
      ],
    });
  });

  app.post('/v2/feedback', async (c) => {
    await json<{ agentId: number; product: string }>(c, 'agentId', 'product');
    return c.json({ success: true });
  });

  app.post('/upsell-agent-product/insights', async (c) => {
    const { listingData } = await json<{ listingData: { upsellProduct: string } }>(
      c,
      'listingData',
    );
    const isZippon = listingData.upsellProduct === 'ZIPPON';
    return c.json({
      data: isZippon
        ? { multiplierType: 'leads', value: 2.4 }
        : { multiplierType: 'views', value: 3.1 },
    });
  });

  app.post('/price-insights', async (c) => {
    const { floorArea, postCode } = await json<{
      floorArea?: number;
      postCode?: string;
      listingType: string;
    }>(c, 'listingType');
    if (!floorArea) return c.json({});
    const neighbour = listingsOf(world).find(
      ({ postalCode, type }) => postalCode === postCode && type === 'SALE',
    );
    const areaPrice = neighbour
      ? neighbour.price / neighbour.area
      : areaPrices[world.settings.COUNTRY];
    const estimate = Math.round((floorArea * areaPrice) / 1000) * 1000;
    const near = (factor: number) => Math.round((estimate * factor) / 1000) * 1000;
    return c.json({
      estivo: estimate,
      competitionMedianPrice: near(1.03),
      transactionsData: {
        medianTransactedPrice: near(0.98),
        lowestTransactedPrice: near(0.9),
        highestTransactedPrice: near(1.08),
        lastTransaction: { price: near(0.99), date: daysAgo(52) },
      },
    });
  });

  app.get('/v1/kelpio/:agentId/entitlements', (c) => {
    query(c, 'agentId', 'brand');
    return c.json({ hasAccess: true });
  });

  app.get('/v1/kelpio/:agentId/trending-projects', (c) => {
    const given = query(c, 'brand', 'sector', 'limit', 'startDate', 'endDate');
    const { sector, startDate, endDate } = given;
    const soldIn = (sales: Sale[], from: string, to: string) =>
      sales.filter(({ contractDate }) => contractDate >= from && contractDate <= to);
    const change = (now: number | null, before: number | null) =>
      now && before ? now / before - 1 : 0;

    const sales = salesOf(world).filter(({ mySector }) => mySector === sector);
    // The list is that of the city where most is sold.
    const cities = soldIn(sales, startDate, endDate).map(({ city }) => city);
    const countOf = (name: string) => cities.filter((city) => city === name).length;
    const [busiest] = [...new Set(cities)].sort((one, other) => countOf(other) - countOf(one));
    const length = Date.parse(endDate) - Date.parse(startDate);
    const lastStart = dayOf(Date.parse(startDate) - length);

    const projects = byProject(sales.filter(({ city }) => city === busiest))
      .map((all, index) => {
        const sold = soldIn(all, startDate, endDate);
        const before = soldIn(all, lastStart, startDate);
        const price = medianOf(sold, 'transactedPrice');
        const psf = medianOf(sold, 'psf');
        return {
          korvelCityId: `${sector.toLowerCase()}-${index + 1}`,
          state: all[0]?.state,
          city: all[0]?.city,
          project: all[0]?.projectName,
          propertyType: [...new Set(sold.map((sale) => sale.propertyTypeEnum))],
          transactionsCount: sold.length,
          medianPrice: price,
          medianPsf: psf,
          medianPriceChange: change(price, medianOf(before, 'transactedPrice')),
          medianPsfChange: change(psf, medianOf(before, 'psf')),
        };
      })
      .filter(({ transactionsCount }) => transactionsCount > 0)
      .sort((one, other) => other.transactionsCount - one.transactionsCount)
      .slice(0, Number(given.limit));
    return c.json({ bySector: { [sector]: projects }, dateRanges: { [sector]: 'quarter' } });
  });

  app.post('/v1/kelpio/:agentId/feedback', async (c) => {
    await json<{ subject: string; message: string }>(c, 'subject', 'message');
    return c.json({ success: true });
  });

  app.post('/v1/kelpio/:agentId/report', async (c) => {
    const wanted = await json<{ agentId: string; projectName?: string; city?: string }>(
      c,
      'agentId',
    );
    const sales = salesOf(world)
      .filter(({ projectName, city }) =>
        [projectName, city].includes(wanted.projectName ?? wanted.city ?? ''),
      )
      .sort((one, other) => (one.contractDate < other.contractDate ? 1 : -1));
    const report = pdfOf([
      `Transactions: ${wanted.projectName ?? wanted.city ?? 'Malaysia'}`,
      `Prepared for ${c.var.agent.user.fullName}, ${daysAgo(0)}`,
      ...sales.slice(0, 25).map((sale) => `${sale.contractDate}  RM ${sale.transactedPrice}`),
    ]);
    const downloadUrl = publish(c, 'kelpio-report.pdf', report, 'application/pdf');
    return c.json({ data: { downloadUrl } });
  });
};
