/*
 * Runs the data use cases against FakeServices, from the request that leaves to the result that
 * arrives. ask sets one reply, takes the use case from the container and waits for its last value,
 * while the tables vary requests, replies and failures. Each test gets a new FakeServices, and
 * crash reports are silenced and counted to show which failures are reported.
 */
import { ConnectionFailure } from '@core/http';
import { failure, success } from '@core/result';
import type { UnifiedListing } from '@core/services/mobile-bff';
import { FakeServices } from '@core/services/testing/FakeServices';
import type { ObservableUseCase } from '@core/usecase';
import { crashReports } from '@platform/crash-reports';
import { lastValueFrom } from 'rxjs';
import { FetchListingMetaUseCase } from './FetchListingMetaUseCase';
import { mapResponseToListingMeta } from './mapResponseToListingMeta';
import { PostFeedbackUseCase } from './PostFeedbackUseCase';
import {
  FetchBuyerSearchRecommendationUseCase,
  FetchLeadSplitUseCase,
  FetchListingRatingUseCase,
  FetchLpiSummaryGraphqlUseCase,
  FetchOverviewUseCase,
  FetchPriceChangeUseCase,
  FetchPriceInsightsUseCase,
  FetchViewsBreakdownUseCase,
} from './useCases';

/**
 * Mocked once for the whole file, so its calls add up until beforeEach clears them.
 */
const reports = jest.spyOn(crashReports, 'capture').mockImplementation();
let services: FakeServices;

beforeEach(() => {
  services = new FakeServices();
  reports.mockClear();
});

/** Runs a use case against one reply. */
function ask<Request extends unknown[], T>(
  // biome-ignore lint/suspicious/noExplicitAny: the container fills the constructor
  useCase: new (...parameters: any[]) => ObservableUseCase<Request, T>,
  reply: unknown,
  ...request: Request
) {
  // Set before the use case is invoked, and replacing what an earlier ask left. lastValueFrom
  // waits for the stream to complete, so only the final value is judged.
  services.answers = { '': () => reply };
  return lastValueFrom(
    services
      .container()
      .get(useCase)
      .invoke(...request),
  );
}

const listing = { listingId: '9', agentId: '7' };
const month = { startDate: '2024-05-01', endDate: '2024-05-31' };

// Each row gives the expected path, a call, and the search params it should produce. The ids and
// dates are the same throughout, so the differences between rows are those of the endpoints:
// listing_id, listingId or listingIds, and plain days or full timestamps. The first two rows also
// pin the defaults, such as empty dates and 60 days.
test.each<[string, () => Promise<unknown>, object]>([
  [
    'agent-insights/v3/listing-performance/overview',
    () => ask(FetchOverviewUseCase, {}, { country: 'sg', ...listing }, 'en'),
    {
      region: 'sg',
      locale: 'en',
      listing_id: '9',
      agent_id: '7',
      include_timeseries: true,
      include_listing_boost_package: true,
      start_date: '',
      end_date: '',
    },
  ],
  [
    'agent-insights/v1/listing-insights/similar-listings',
    () => ask(FetchPriceInsightsUseCase, {}, { listingId: '9' }),
    { listingId: '9', country: '', dateRange: 60, includePSFData: false },
  ],
  [
    'agent-insights/v2/listing-performance/views-breakdown',
    () => ask(FetchViewsBreakdownUseCase, {}, { ...listing, country_code: 'sg', ...month }),
    {
      agent_id: '7',
      country_code: 'sg',
      listing_id: '9',
      start_date: '2024-05-01',
      end_date: '2024-05-31',
    },
  ],
  [
    'agent-insights/v1/listing/price-change',
    () =>
      ask(FetchPriceChangeUseCase, {}, { ...listing, region: 'sg', fromDate: 'a', toDate: 'b' }),
    { region: 'sg', agent_id: '7', listing_id: '9', fromDate: 'a', toDate: 'b' },
  ],
  [
    'agent-insights/v1/listing-performance/buyer-search-recommendation',
    () =>
      ask(FetchBuyerSearchRecommendationUseCase, {}, { ...listing, region: 'sg', dateRange: 30 }),
    { region: 'sg', ...listing, dateRange: 30 },
  ],
  [
    'lead-management/v3/lead-management/leads-count/listings',
    () =>
      ask(FetchLeadSplitUseCase, {}, { ...listing, locale: 'en', marketplace: 'vodi', ...month }),
    {
      locale: 'en',
      agentId: '7',
      marketplace: 'vodi',
      listingIds: '9',
      showSourceDistribution: true,
      fromDate: '2024-05-01T00:00:00.000Z',
      toDate: '2024-05-31T23:59:59.999Z',
    },
  ],
  [
    'mobile-bff/v5/listings/123',
    () => ask(FetchListingMetaUseCase, {}, { listingId: '0123', locale: 'en', brand: 'vd' }),
    { brand: 'vd' },
  ],
])('%s is asked in its own words', async (path, run, searchParams) => {
  // The outcome isn't looked at. With {} as the reply some of these calls end in a failure, as the
  // overview and the lead split do, but their request has gone out by then.
  await run();

  // services is new for each row, so the first request is the one just made.
  const [request] = services.requests;
  expect(request?.url).toBe(`http://localhost:4400/${path}`);
  expect(request?.searchParams).toEqual(searchParams);
});

// The last row shows that a comment without a rating is still posted.
test.each([
  ['positive', { feedbackType: 'LIKE' }],
  ['negative', { feedbackType: 'DISLIKE' }],
  [undefined, {}],
] as const)('a %s rating is posted as %j', async (rating, expected) => {
  await ask(
    PostFeedbackUseCase,
    {},
    {
      ...listing,
      country: 'sg',
      locale: 'en',
      feedback: { rating, comment: 'Clear' },
      product: 'LPI',
      module: 'GRAPH',
    },
  );

  const [request] = services.requests;
  expect(request?.searchParams).toEqual({ region: 'sg', locale: 'en' });
  // toEqual ignores undefined properties, so the row without a rating passes although feedbackType
  // is present as undefined.
  expect(request?.json).toEqual({
    ...listing,
    ...expected,
    comment: 'Clear',
    product: 'LPI',
    module: 'GRAPH',
  });
});

const askOverview = (reply: object) =>
  ask(FetchOverviewUseCase, reply, { country: 'sg', ...listing }, 'en');

test('an overview says when its first day was taken in, wherever the reply has it', async () => {
  // Its own ingestedAt is there to be overridden: "old" must not show up in either result.
  const overview = { totalViews: 3, ingestedAt: 'old', trendData: [{ ingestedAt: 'new' }] };

  // The first reply has an overview in both places and the one in results should win. The second
  // has an empty results list, so the top-level one is used, and no trend days, so ingestedAt
  // should be empty.
  const results = await Promise.all([
    askOverview({ results: [{ overview }], overview: { totalViews: 1 } }),
    askOverview({ results: [], overview: { ...overview, trendData: [] } }),
  ]);

  expect(results).toMatchObject([
    success({ totalViews: 3, ingestedAt: 'new' }),
    success({ totalViews: 3, ingestedAt: '' }),
  ]);
});

const askRating = (reply: object) =>
  ask(FetchListingRatingUseCase, reply, { listingId: '9', countryCode: 'sg', ...month });

// A known tier maps to its variant, while an unknown tier and a null one both fall back to
// not_enough_days_live. A null or missing competitor count becomes 0.
test.each([
  [{ rating: 'ON_PAR', competitorCount: 4 }, 'on_par', 4],
  [{ rating: 'UNHEARD_OF', competitorCount: null }, 'not_enough_days_live', 0],
  [{ rating: null }, 'not_enough_days_live', 0],
])('the rating %j is %s', async (listingRatingCard, listingCardVariant, competitorsCount) => {
  // toEqual, not toMatchObject, so the result may hold no defined fields beyond these two.
  expect(await askRating({ data: { listingRatingCard } })).toEqual(
    success({ listingCardVariant, competitorsCount }),
  );
});

const askSummary = (reply: object) =>
  ask(FetchLpiSummaryGraphqlUseCase, reply, { ...listing, countryCode: 'sg', ...month });

test('the newest numbers stand without what the reply leaves out', async () => {
  // Leaves out impressions and all breakdown counts but one, to show that the gaps turn into
  // zeros.
  const listingPerformanceSummary = [
    { views: 5, count: 2, lastUpdated: 'now', viewsBreakdown: { mapCount: 1 } },
  ];
  const trend = { data: [{ date: '2024-05-01', views: 5, impressions: null }] };

  const withTrend = await askSummary({
    data: { listingPerformanceSummary, listingPerformanceTrend: [trend] },
  });
  // With no trend in the reply at all, the summary must still succeed.
  const withoutTrend = await askSummary({ data: { listingPerformanceSummary } });

  // Day leads are 0 although the listing has 2 leads in total, since the reply has no leads by
  // day.
  expect(withTrend).toMatchObject(
    success({
      overview: {
        totalImpressions: 0,
        totalViews: 5,
        totalLeads: 2,
        dateRange: month,
        trendData: [{ date: '2024-05-01', impressions: 0, views: 5, leads: 0, boost: false }],
        ingestedAt: 'now',
      },
      viewsBreakdown: { listingId: '9', summary: { totalMapCount: 1, totalGalleryCount: 0 } },
    }),
  );
  expect(withoutTrend).toMatchObject(success({ overview: { totalViews: 5, trendData: [] } }));
});

// The number in each row is how many crash reports the failure makes. The overview and the lead
// split are built without the reported option and make none; the rating and the summary are built
// with it and make one each. The row with errors and a card shows that errors win over data, and
// an error without a message is told as "unknown error".
test.each<[string, () => Promise<unknown>, number]>([
  ['Unexpected API response: no overview data', () => askOverview({ results: [] }), 0],
  [
    'Lead Split data not found for the given listing and date range',
    () =>
      ask(FetchLeadSplitUseCase, { data: [] }, { ...listing, locale: 'en', marketplace: 'vodi' }),
    0,
  ],
  [
    'GraphQL error: unknown error',
    () => askRating({ errors: [{}], data: { listingRatingCard: { rating: 'ON_PAR' } } }),
    1,
  ],
  ['GraphQL error: no such agent', () => askSummary({ errors: [{ message: 'no such agent' }] }), 1],
  ['GraphQL response missing expected data: listingRatingCard', () => askRating({ data: null }), 1],
  [
    'GraphQL response missing expected data: listingPerformanceSummary',
    () => askSummary({ data: { listingPerformanceSummary: [], listingPerformanceTrend: {} } }),
    1,
  ],
])('"%s" is a failure', async (message, run, reportCount) => {
  // Failures come back as values, so run() resolves here and doesn't reject. toEqual doesn't
  // compare classes, so LeadSplitNotFound matches a plain Error with the same message.
  expect(await run()).toEqual(failure(new Error(message)));
  expect(reports).toHaveBeenCalledTimes(reportCount);
});

test('a lost connection is never reported', async () => {
  // No reply is set up, so the request ends in a ConnectionFailure. This use case does report its
  // other failures, which makes the silence below a matter of the kind of failure.
  const rating = services.container().get(FetchListingRatingUseCase);

  expect(
    await lastValueFrom(rating.invoke({ listingId: '9', countryCode: 'sg', ...month })),
  ).toEqual(failure(expect.any(ConnectionFailure)));
  expect(reports).not.toHaveBeenCalled();
});

/**
 * Joins to ${viewType}, the placeholder in image addresses, as plain text that a template string
 * won't try to fill in.
 */
const size = ['$', 'viewType}'].join('{');

test('the listing is described in the language of the app, as far as it is known', () => {
  const now = Math.floor(Date.now() / 1000);
  // The app's language is Thai in each case, so values given only in English show the fallbacks.
  const meta = (one: UnifiedListing) => mapResponseToListingMeta(one, 'th');

  // The Thai title is null, so the Thai headline is used before the English title. Only the first
  // placeholder of the image address is filled, the price falls back to its minimum with 0 kept as
  // "0", and the link falls back to mobile because desktop has no Thai entry.
  expect(
    meta({
      title: { en: 'Sunny flat', th: null },
      headlines: [
        { locale: 'en', text: 'Sunny' },
        { locale: 'th', text: 'แดดดี' },
      ],
      media: { cover: [{ urlTemplate: `https://m/${size}/${size}.jpg` }] },
      unitDetails: { configuration: { bedrooms: { value: 3 }, extrarooms: { value: 1 } } },
      price: { formatted: null, min: 0 },
      urls: { listing: { desktopByLocales: { en: 'desktop' }, mobile: 'mobile' } },
    }),
  ).toMatchObject({
    title: 'แดดดี',
    imageUrl: `https://m/V550/${size}.jpg`,
    beds: 3,
    extraRooms: 1,
    price: '0',
    listingUrl: 'mobile',
  });
  // Seconds since posting, turned into timestamps. A moment in the future counts as 0 days; 86,390
  // is ten seconds short of a day, which leaves the test time to run; 86,400 is exactly one day.
  // The last age gives timestamp 0, which counts as unknown.
  const ages = [-600, 86_390, 86_400, now].map((age) => now - age);
  expect(
    ages.map((timestamp) => meta({ dates: { firstPosted: { timestamp } } }).daysOnMarket),
  ).toEqual([0, 0, 1, undefined]);
});
