import type { MedianPrices } from '../charts/BuildMedianPriceChartUseCase';
import { toPercent } from '../formatting';
import type { SalesBucket } from '../services';

const aggregations = {
  price: 'pricePercentileAggregation',
  psf: 'psfPercentileAggregation',
} as const satisfies Record<string, keyof SalesBucket>;

/** The newest median of the place that was searched for, and what it was at first. */
export function priceFigures(prices: MedianPrices, kind: keyof typeof aggregations) {
  const { projectResult, cityResult, stateResult } = prices;
  const place = [projectResult, cityResult, stateResult].find(
    (result) => result?.timeIntervalAggregation?.length,
  );
  const periods = (place?.timeIntervalAggregation ?? []).flatMap((bucket) => {
    const range = bucket[aggregations[kind]];
    const median = range?.percentile50th;
    return median ? [{ month: bucket.name, median, ...range }] : [];
  });
  const [first, last] = [periods[0], periods.at(-1)];
  if (!first || !last) return undefined;
  return {
    month: last.month,
    median: last.median,
    low: last.percentile25th ?? last.median,
    high: last.percentile75th ?? last.median,
    /** In percent. */
    change: toPercent(last.median / first.median - 1),
  };
}
