import { AgentScope } from '@core/lifecycle';
import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { type Atom, createStore } from 'jotai';
import {
  agentIdAtom,
  buyerSearchRecommendationsAtom,
  chartDataAtom,
  dateRangeAtom,
  featuresAtom,
  isAdProductsMappingEnabledAtom,
  isBuyerSearchEnabledAtom,
  lastSelectedDateRangeAtom,
  listingIdAtom,
  listingManagementResultAtom,
  overviewResultAtom,
  priceChangesByDateAtom,
  priceUpdateDatesAtom,
  reloadListingMetaActionAtom,
  reloadNumbersActionAtom,
  selectedDateIntervalAtom,
  selectedTabIdAtom,
  utilizedCreditResultAtom,
  viewsBreakdownResultAtom,
} from '.';
import { adProductImagesAtom } from './adProductImagesAtom';

let services: FakeServices;
let store: ReturnType<typeof createStore>;

const read = (target: Atom<unknown>) => store.sub(target, () => {});

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2024-05-31T10:00:00Z'));
  services = new FakeServices();
  store = createStore();
  setUpContainer(store, services.container());
  store.set(agentIdAtom, '7');
  store.set(listingIdAtom, '9');
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['7', { startDate: '2024-05-24', endDate: '2024-05-31' }],
  ['180', { startDate: '2023-12-03', endDate: '2024-05-31' }],
  ['selected', { startDate: '2024-02-01', endDate: '2024-02-09' }],
] as const)('the period %s covers %j', (code, expected) => {
  store.set(lastSelectedDateRangeAtom, { startDate: '2024-02-01', endDate: '2024-02-09' });

  store.set(selectedDateIntervalAtom, code);
  read(dateRangeAtom);

  expect(store.get(dateRangeAtom)).toEqual(expected);
});

test('a new period asks anew, and a late answer for the old one is dropped', async () => {
  let answerLate = (_answer: unknown) => {};
  const late = new Promise<unknown>((resolve) => {
    answerLate = resolve;
  });
  const overview = (totalViews: number) => ({ overview: { totalViews, trendData: [] } });
  services.answers['/overview'] = ({ searchParams }) =>
    searchParams.start_date === '2024-05-24' ? overview(7) : late;
  read(overviewResultAtom);

  store.set(selectedDateIntervalAtom, '7');
  await waitFor(() =>
    expect(store.get(overviewResultAtom)).toMatchObject({ data: { totalViews: 7 } }),
  );
  answerLate(overview(30));
  await late;

  expect(store.get(overviewResultAtom)).toMatchObject({ data: { totalViews: 7 } });
});

test('the newest numbers come in one reply, with the daily leads of the last intake', async () => {
  services.answers = {
    '/graphql': () => ({
      data: {
        listingPerformanceSummary: [{ views: 12, count: 4, viewsBreakdown: { mapCount: 6 } }],
        listingPerformanceTrend: { data: [{ date: '2024-05-30', views: 12 }] },
      },
    }),
    '/overview': () => ({ overview: { trendData: [{ date: '2024-05-30', views: 1, leads: 3 }] } }),
    '/utilized-credit-info': () => ({ records: [{ action: 'BOOST' }] }),
  };
  read(utilizedCreditResultAtom);
  expect(services.requests).toEqual([]);

  store.set(featuresAtom, { 'lpi-realtime-app': true });
  read(overviewResultAtom);
  read(viewsBreakdownResultAtom);

  await waitFor(() =>
    expect(store.get(overviewResultAtom)).toMatchObject({
      data: { totalLeads: 4, trendData: [{ views: 12, leads: 3 }] },
    }),
  );
  expect(store.get(viewsBreakdownResultAtom)).toMatchObject({
    data: { summary: { totalMapCount: 6 } },
  });
  expect(store.get(utilizedCreditResultAtom)).toMatchObject({ status: 'success' });
  expect(services.queriesTo('/graphql')).toHaveLength(1);

  services.answers['/overview'] = () => ({ overview: { totalLeads: 0, trendData: null } });
  store.set(reloadNumbersActionAtom);
  await waitFor(() =>
    expect(store.get(overviewResultAtom)).toMatchObject({ data: { trendData: [{ leads: 0 }] } }),
  );
});

test('the period that one agent chose is not that of the next', async () => {
  store.set(selectedDateIntervalAtom, '7');
  await AgentScope.empty();
  expect(store.get(selectedDateIntervalAtom)).toBe('30');
});

test('the listing is read again when the agent asks for it', async () => {
  read(listingManagementResultAtom);
  await waitFor(() =>
    expect(store.get(listingManagementResultAtom)).toMatchObject({ status: 'failure' }),
  );
  services.answers['/v5/listings/9'] = () => ({ title: { en: 'Sunny flat' } });

  store.set(reloadListingMetaActionAtom);

  await waitFor(() =>
    expect(store.get(listingManagementResultAtom)).toMatchObject({ data: { title: 'Sunny flat' } }),
  );
});

test('what buyers search for and how the price changed are lists from the start', async () => {
  const change = { date: '2024-05-27', oldPrice: 2, newPrice: 1 };
  services.answers = {
    '/price-change': () => ({ data: [change] }),
    '/buyer-search-recommendation': () => ({ data: [{ dayOfWeek: 'Monday' }] }),
  };
  read(priceUpdateDatesAtom);
  read(buyerSearchRecommendationsAtom);
  expect(store.get(priceUpdateDatesAtom)).toEqual([]);

  await waitFor(() => expect(store.get(priceUpdateDatesAtom)).toEqual(['2024-05-27']));
  expect(store.get(priceChangesByDateAtom)).toEqual({ '2024-05-27': change });
  expect(store.get(buyerSearchRecommendationsAtom)).toEqual([]);
  store.set(isBuyerSearchEnabledAtom, true);
  await waitFor(() => expect(store.get(buyerSearchRecommendationsAtom)).toHaveLength(1));
});

test('the ad products of a listing are known whatever the graph shows', async () => {
  const day = { date: '2024-05-31', impressions: 5, leads: 0, promoted: true };
  services.answers['/overview'] = () => ({ overview: { totalImpressions: 5, trendData: [day] } });
  store.set(isAdProductsMappingEnabledAtom, true);
  read(adProductImagesAtom);

  await waitFor(() => expect(store.get(adProductImagesAtom)).toHaveLength(1));
  expect(store.get(chartDataAtom).isDataAvailable).toBe(false);
});

test('the graph and the tab of one listing never stand under the next', () => {
  const filled = { maxYValue: 4, maxXValue: 1, lineChartData: [], isDataAvailable: true };
  store.set(chartDataAtom, filled);
  expect(store.get(chartDataAtom)).toBe(filled);
  store.set(selectedTabIdAtom, 'recommendations');

  store.set(listingIdAtom, '10');

  expect(store.get(chartDataAtom).isDataAvailable).toBe(false);
  expect(store.get(selectedTabIdAtom)).toBe('statistics');
});
