import { DatePickerCodes } from '@core/services/agent-insights/performanceCodes';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import dayjs from 'dayjs';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import { adjustPriceError } from './ListingPerformanceInsightsService';
import { getDateFromCode, getNumberOfDays, getRelativeTimeFromNow } from './performanceDates';

const range = { start_date: '2026-12-20', end_date: '2026-12-24' };

async function open() {
  const { listingPerformanceInsightsService: store } = await launchWithAgent();
  const [listing] = listingsOf(sandbox.world).filter(({ status }) => status === 'ACT');
  if (!listing) throw new Error('The sandbox has no active listing.');
  store.setListingId(`${listing.id}`);
  sandbox.requests = [];
  return { store, listing };
}
const lines = () => sandbox.requests.map(({ line }) => line.split('?')[0]);

test('the graph has a point for every day, of the card that is chosen', async () => {
  const { store } = await open();
  const trendData = [{ date: '2026-12-21', impressions: 8, views: 3, leads: 1, boost: true }];
  const overview = { trendData, dateRange: { startDate: '2026-12-20', endDate: '2026-12-22' } };
  sandbox.faults.order({ request: '/overview', status: 200, body: { overview } });
  await store.fetchListingPerformanceOverview(range);
  store.setSelectedCard('views');
  expect(store.chartData).toEqual({
    lineChartData: [
      { x: '2026-12-20', y: 0 },
      { ...trendData[0], x: '2026-12-21', y: 3 },
      { x: '2026-12-22', y: 0 },
    ],
    maxYValue: 6,
  });

  store.setDateRange('2026-12-20', '2026-12-21');
  sandbox.faults.order({ request: '/overview', status: 200, body: { overview: { trendData } } });
  await store.fetchListingPerformanceOverview(range);
  expect(store.chartData.lineChartData.map(({ x }) => x)).toEqual(['2026-12-20', '2026-12-21']);

  sandbox.faults.order({ request: '/overview', status: 500 });
  await store.fetchListingPerformanceOverview(range);
  expect(store.chartData.lineChartData).toEqual([]);
  expect(store.listingPerformanceOverviewStatus.error).toBeDefined();
});

test('the numbers are those of the period asked for last', async () => {
  const { store } = await open();
  sandbox.faults.order({ request: 'start_date=2026-12-01', hold: true });
  const slow = store.fetchListingPerformanceOverview({ ...range, start_date: '2026-12-01' });
  await store.fetchListingPerformanceOverview(range);
  sandbox.faults.release();
  await slow;
  expect(store.listingPerformanceOverviewResponse.dateRange.startDate).toBe(range.start_date);
});

test('a price is changed in the listing as it is now, and one too low says what is the lowest', async () => {
  const { store, listing } = await open();
  const price = listing.price - 1000;
  const kept = { id: listing.id, headline: null };
  const body = { ...kept, price: { value: listing.price, currency: 'SGD' } };
  sandbox.faults.order({ request: 'GET /listing-state', status: 200, body });
  const isDone = store.updatePriceOfSelectedListing(1001, listing, price);
  expect(await store.updatePriceOfSelectedListing(1001, listing, price - 1)).toBeUndefined();
  expect(await isDone).toMatchObject({ outcome: 'done' });
  expect(listing.price).toBe(price);
  expect(lines().filter((line) => line?.startsWith('PUT'))).toHaveLength(1);
  expect(JSON.parse(sandbox.requests.at(-1)?.body ?? '')).toEqual({
    ...kept,
    price: { value: price, currency: 'SGD' },
  });

  await store.updatePriceOfSelectedListing(1001, listing, 5);
  const lowest = Math.round(price / 2);
  expect(store.status).toMatchObject({ error: true, minValueError: `${lowest}` });
  const isWrong = [lowest + 1, lowest, lowest - 1, lowest].map((typed) => {
    store.setNewSellingPrice(`${typed}`);
    return store.status.error;
  });
  expect(isWrong).toEqual([false, false, true, true]);

  sandbox.faults.order({ request: 'PUT', status: 500 });
  await store.updatePriceOfSelectedListing(1001, listing, 5);
  expect(store.status.minValueError).toBe(adjustPriceError);
  store.setNewSellingPrice('5000');
  expect(store.newSellingPrice).toBe('5,000');
  expect(store.status).toEqual({ loading: false, error: false });

  await store.updatePriceOfSelectedListing(1001, listing, 5);
  store.setListingId('1');
  expect(store.status.minValueError).toBeUndefined();
});

test('a price that is refused late says nothing of the listing opened since', async () => {
  const { store, listing } = await open();
  sandbox.faults.order({ request: 'PUT', status: 500 });
  const update = store.updatePriceOfSelectedListing(1001, listing, 5);
  store.setListingId('1');
  await update;
  expect(store.status).toEqual({ loading: false, error: false });
});

test('a change whose answer is lost counts as soon as the listing can be read, and has the new price', async () => {
  const { store, listing } = await open();
  const price = listing.price - 1000;
  const body = { id: listing.id, price: { value: listing.price } };
  sandbox.faults.order({ request: 'GET /listing-state', status: 200, body });
  sandbox.faults.order({ request: 'GET /listing-state', drop: true });
  sandbox.faults.order({ request: 'PUT', isLost: true });
  const change = store.updatePriceOfSelectedListing(1001, listing, price);
  expect(await change).toMatchObject({ outcome: 'done' });
  expect(store.status).toEqual({ loading: false, error: false });
});

test('a listing that cannot be read keeps its price', async () => {
  const { store, listing } = await open();
  sandbox.faults.order({ request: 'GET /listing-state', status: 500 });
  await store.updatePriceOfSelectedListing(1001, listing, 900_000);
  expect(store.status).toEqual({ loading: false, error: true });
  expect(lines().filter((line) => line?.startsWith('PUT'))).toEqual([]);
});

test.each([
  [0, 'just now', 'เมื่อสักครู่'],
  [59, '59m ago', '59 นาทีที่แล้ว'],
  [60, '1h ago', '1 ชั่วโมงที่แล้ว'],
  [61, '1h 1m ago', '1 ชั่วโมง 1 นาทีที่แล้ว'],
  [1440, '1d ago', '1 วันที่แล้ว'],
])('%i minutes ago is "%s"', (minutes, english, thai) => {
  const time = dayjs().subtract(minutes, 'minute').toISOString();
  expect([getRelativeTimeFromNow(time, 'en'), getRelativeTimeFromNow(time, 'th')]).toEqual([
    english,
    thai,
  ]);
});

test('a period has a first and a last day', () => {
  const picked = { startDate: '2026-01-01', endDate: '2026-01-08' };
  const { Past7Days, Selected } = DatePickerCodes;
  const week = dayjs().subtract(7, 'day').format('YYYY-MM-DD');
  expect([getDateFromCode(Past7Days), getDateFromCode(Selected, false, picked)]).toEqual([
    week,
    '2026-01-08',
  ]);
  expect([getNumberOfDays(Past7Days, {}), getNumberOfDays(Selected, picked)]).toEqual([7, 7]);
  expect(getNumberOfDays(Selected, { startDate: '2026-01-01' })).toBe(0);
});
