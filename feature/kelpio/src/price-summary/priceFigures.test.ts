import { priceFigures } from './priceFigures';

const month = (name: string, count: number, median?: number, low?: number) => ({
  name,
  count,
  pricePercentileAggregation: { percentile25th: low, percentile50th: median },
});
const place = (...months: ReturnType<typeof month>[]) => ({ timeIntervalAggregation: months });

test('the newest quarter of the months with sales is compared with the oldest', () => {
  const projectResult = place(
    month('2026-01-01', 1, 300),
    month('2026-02-01', 3, 500),
    month('2026-03-01', 9, 9999),
    month('2026-04-01', 0),
    month('2026-05-01', 1, 600, 200),
    month('2026-06-01', 1, 480),
  );
  const stateResult = place(month('2026-01-01', 1, 1));

  expect(priceFigures({ projectResult, stateResult }, 'price')).toEqual({
    place: 'project',
    from: '2026-05-01',
    to: '2026-06-01',
    median: 540,
    low: 200,
    high: undefined,
    change: 20,
  });
});

test('without sales in a place, the one around it speaks; without any, nothing does', () => {
  const cityResult = place(month('2026-01-01', 2, 700));
  const projectResult = place(month('2026-01-01', 0));
  expect(priceFigures({ projectResult, cityResult }, 'price')).toMatchObject({
    place: 'city',
    median: 700,
    change: undefined,
  });
  expect(priceFigures({ cityResult }, 'psf')).toBeUndefined();
});
