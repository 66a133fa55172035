import { lastDayOfQuarter } from '../dates';
import { toPercent } from '../formatting';
import type { SalesBucket } from '../services/answers';

const aggregations = {
  price: 'pricePercentileAggregation',
  psf: 'psfPercentileAggregation',
} as const satisfies Record<string, keyof SalesBucket>;

interface Dates {
  contractDateFrom: string;
  contractDateTo: string;
}

/**
 * What is paid now, and how that compares with the oldest quarter. The service has the percentiles of
 * each quarter: none can be made of those of its months. A quarter that the dates cut off may have
 * hardly a sale, and counts only where there is no other.
 */
export function priceFigures(
  quarters: readonly SalesBucket[],
  { contractDateFrom, contractDateTo }: Dates,
  kind: keyof typeof aggregations,
) {
  const sold = quarters.flatMap((quarter) => {
    const prices = quarter[aggregations[kind]];
    const median = prices?.percentile50th;
    const [from, to] = [quarter.name, lastDayOfQuarter(quarter.name)];
    return median ? [{ from, to, prices, median }] : [];
  });
  const whole = sold.filter(({ from, to }) => from >= contractDateFrom && to <= contractDateTo);
  const [oldest, newest] = [0, -1].map((place) => (whole.length > 0 ? whole : sold).at(place));
  if (!oldest || !newest) return undefined;
  const { from, to, prices, median } = newest;
  return {
    from: from > contractDateFrom ? from : contractDateFrom,
    to: to < contractDateTo ? to : contractDateTo,
    median,
    low: prices.percentile25th ?? undefined,
    high: prices.percentile75th ?? undefined,
    /** In percent, since the oldest quarter; nothing where there is no other to compare with. */
    change:
      oldest === newest
        ? undefined
        : {
            percent: toPercent(median / oldest.median - 1),
            since: [oldest.from, oldest.to] as const,
          },
  };
}
