import { priceFigures } from './priceFigures';

const quarter = (name: string, median?: number, low?: number) => ({
  name,
  pricePercentileAggregation: { percentile25th: low, percentile50th: median },
});
const year = { contractDateFrom: '2026-01-02', contractDateTo: '2027-01-02' };

test.each([
  [
    'the newest whole quarter is compared with the oldest',
    [
      quarter('2026-01-01', 900),
      quarter('2026-04-01', 250),
      quarter('2026-07-01'),
      quarter('2026-10-01', 310, 300),
      quarter('2027-01-01', 9999),
    ],
    {
      from: '2026-10-01',
      to: '2026-12-31',
      median: 310,
      low: 300,
      high: undefined,
      change: { percent: 24, since: ['2026-04-01', '2026-06-30'] },
    },
  ],
  [
    'sales of a quarter that is cut off are better than none',
    [quarter('2026-04-01'), quarter('2027-01-01', 500)],
    { from: '2027-01-01', to: '2027-01-02', median: 500, change: undefined },
  ],
])('%s', (_, quarters, figures) => {
  expect(priceFigures(quarters, year, 'price')).toMatchObject(figures);
  expect(priceFigures(quarters, year, 'psf')).toBeUndefined();
});
