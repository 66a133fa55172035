import type { MedianPrices } from '../charts/BuildMedianPriceChartUseCase';
import { toPercent } from '../formatting';
import type { Percentiles, SalesBucket } from '../services';

const aggregations = {
  price: 'pricePercentileAggregation',
  psf: 'psfPercentileAggregation',
} as const satisfies Record<string, keyof SalesBucket>;

interface Period {
  name: string;
  count: number;
  prices: Percentiles;
}

/** Over several periods, of which those with more sales count for more. */
function mean(periods: Period[], field: keyof Percentiles) {
  const known = periods.flatMap(({ count, prices }) => {
    const price = prices[field];
    return price ? [{ count, price }] : [];
  });
  const sales = known.reduce((sum, { count }) => sum + count, 0);
  return sales > 0
    ? known.reduce((sum, { count, price }) => sum + count * price, 0) / sales
    : undefined;
}

/** From the place that was searched for to those around it. */
const places = ['project', 'city', 'state'] as const;

/**
 * What is paid in the place that was searched for, or else in the next one with sales. A month may
 * have one sale or none, so the newest quarter of all periods is compared with the oldest.
 */
export function priceFigures(prices: MedianPrices, kind: keyof typeof aggregations) {
  const bucketsOf = (place: (typeof places)[number]) =>
    prices[`${place}Result`]?.timeIntervalAggregation ?? [];
  const place = places.find((one) =>
    bucketsOf(one).some((bucket) => bucket.pricePercentileAggregation?.percentile50th),
  );
  if (!place) return undefined;
  const periods = bucketsOf(place).flatMap((bucket): Period[] => {
    const range = bucket[aggregations[kind]];
    return range?.percentile50th
      ? [{ name: bucket.name, count: bucket.count || 1, prices: range }]
      : [];
  });
  const quarter = Math.ceil(periods.length / 4);
  const [oldest, newest] = [periods.slice(0, quarter), periods.slice(-quarter)];
  const [first, last] = [newest[0], newest.at(-1)];
  const [before, median] = [oldest, newest].map((part) => mean(part, 'percentile50th'));
  if (!first || !last || !before || !median) return undefined;
  return {
    place,
    from: first.name,
    to: last.name,
    median,
    low: mean(newest, 'percentile25th'),
    high: mean(newest, 'percentile75th'),
    /** In percent; nothing where there is no other period to compare with. */
    change: periods.length > 1 ? toPercent(median / before - 1) : undefined,
  };
}
