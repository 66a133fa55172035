import { buildAdProductsByDate } from './buildAdProductsByDate';
import { buildChartData } from './UnifiedLPIGraph';

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2024-03-10T10:00:00Z'));
});
afterEach(() => jest.restoreAllMocks());

const lastUpdated = '2024-03-04T09:00:00Z';

test.each([
  [
    'a repost runs as long as its listing, whatever the time zone of its dates',
    [
      {
        action: 'REPOST',
        lastUpdated,
        chargedInfo: {
          listingStartDate: '2024-03-05T10:00:00+08:00',
          listingEndDate: '2024-03-07T01:00:00Z',
        },
      },
    ],
    {
      '2024-03-05': { repost: true },
      '2024-03-06': { repost: true },
      '2024-03-07': { repost: true },
    },
  ],
  [
    'a charge without dates stands for its own day',
    [{ action: 'BOOST', lastUpdated }],
    { '2024-03-04': { boost: true } },
  ],
  [
    'periods that overlap are one, and end today at the latest',
    [
      {
        action: 'ZIPPON',
        lastUpdated,
        chargedInfo: { productStartDate: '2024-03-08', productEndDate: '2024-03-20' },
      },
      {
        action: 'ZIPPON',
        lastUpdated,
        chargedInfo: { productStartDate: '2024-03-07', productEndDate: '2024-03-09' },
      },
    ],
    {
      '2024-03-07': { zippon: true },
      '2024-03-08': { zippon: true },
      '2024-03-09': { zippon: true },
      '2024-03-10': { zippon: true },
    },
  ],
  [
    'what begins tomorrow, and what is no ad product, marks nothing',
    [
      { action: 'BOOST', lastUpdated, chargedInfo: { startDate: '2024-03-11' } },
      { action: 'TOP_UP', lastUpdated },
    ],
    {},
  ],
])('%s', (_, records, expected) => {
  expect(buildAdProductsByDate(records)).toEqual(expected);
});

test('the graph has a point for each day, also for those without numbers', () => {
  const day = { leads: 0, impressions: 90, ingestedAt: '', lumeno: false, featured: false };
  const off = { zippon: false, zipponPro: false, repost: false, promoted: false };
  const chart = buildChartData({
    metric: 'views',
    startDate: '2024-03-01',
    endDate: '2024-03-03',
    trendData: [
      { ...day, ...off, date: '2024-03-01', views: 3, boost: true, superboost: false },
      { ...day, ...off, date: '2024-03-03', views: 10, boost: false, superboost: false },
    ],
  });

  expect(chart).toMatchObject({ maxYValue: 20, maxXValue: 3, isDataAvailable: true });
  expect(chart.lineChartData).toMatchObject([
    { x: '2024-03-01', y: 3, boost: true },
    { x: '2024-03-02', y: 0, boost: false },
    { x: '2024-03-03', y: 10, boost: false },
  ]);
});

test('a range without days has a finite maximum', () => {
  const chart = buildChartData({ metric: 'views', startDate: '2024-03-02', endDate: '2024-03-01' });
  expect(chart).toMatchObject({ maxYValue: 0, lineChartData: [] });
});
