import { autorun } from 'mobx';
import { ChartType } from './chartCodes';
import { DateRange, DateRangeFilter } from './DateRange';
import { InsightType } from './InsightType';
import { UnitInsightsData } from './UnitInsightsData';

let data: UnitInsightsData;
beforeEach(() => {
  data = new UnitInsightsData();
});

const aggregation = { overallAggregation: { lastTransactedPrice: 1_250_000 } };

test('filters are put over the present ones, a range as a whole', () => {
  data.setFilters({ projectName: 'Palm Grove' });
  data.setFilters({ contractDate: { gte: '2026-01-01' } });

  expect(data.filters).toEqual({
    projectName: 'Palm Grove',
    contractDate: { gte: '2026-01-01' },
  });
});

test('the past year ends today, and one writes it as transactions do', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 14, 23, 30) });
  expect(DateRangeFilter(DateRange.Past1Year)).toEqual({ gte: '2025-03-14', lte: '2026-03-14' });
  jest.useRealTimers();
});

test('a failure ends the loading, and the next answer ends the failure', () => {
  data.setHaldenLoading(true);
  data.setHaldenError('no answer');
  expect(data).toMatchObject({ isLoadingHalden: false, haldenError: 'no answer' });

  data.setHaldenRentalData({});
  expect(data.haldenError).toBeUndefined();
});

test('both kinds of aggregations are kept for the summary, and nobody is told', () => {
  let runs = 0;
  autorun(() => {
    runs += 1;
    return data.pastTransactionsForAiSummary;
  });
  data.setPastTransactionsForAiSummary('SALES', aggregation);
  data.setPastTransactionsForAiSummary('RENTALS', {});

  expect([...(data.pastTransactionsForAiSummary ?? [])]).toEqual([
    ['SALES', aggregation],
    ['RENTALS', {}],
  ]);
  expect(runs).toBe(1);
});

test('clearing keeps what belongs to the visit, turning to another project does not', () => {
  const rentals = { rentalTransactionsSG: { edges: [{ node: { id: 'r1' } }] } };
  data.setInsightType(InsightType.Project);
  data.setChartType(ChartType.MedianPrice);
  data.setHaldenRentalData(rentals);
  data.setGraphData([{ monthNames: 'Mar 24' }]);
  data.setSsdMopDate('2027-05-01');
  expect(data.unitLeaseInfo).toEqual({ ssdMopDate: '2027-05-01' });

  data.clear();
  expect(data).toMatchObject({
    insightType: 'project',
    chartType: 'MedianPrice',
    haldenRentalData: rentals,
    unitLeaseInfo: undefined,
    similarListings: { listings: [], resolution: 'projectId', count: 0 },
  });

  data.openProject({ name: 'Palm Grove', addresses: [] });
  expect(data).toMatchObject({
    insightType: 'project',
    projectDetails: { name: 'Palm Grove' },
    haldenRentalData: undefined,
    graphData: [],
  });

  data.clearAll();
  expect(data.insightType).toBeUndefined();
});
