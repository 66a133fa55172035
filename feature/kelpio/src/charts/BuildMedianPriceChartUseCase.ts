import { formatMonth } from '@core/i18n/format';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { of } from 'rxjs';
import { toTitleCase } from '../formatting';
import type { MedianPrice, Percentiles, SalesBucket } from '../services/answers';

/** The places that are compared, from the largest to the one that was searched for. */
export const levels = ['state', 'city', 'project'] as const;
export type Level = (typeof levels)[number];

/** By their place among those with data. */
const CHART_DOT_COLORS = ['#1C1F22', '#0C59BC', '#C20000'];
const CHART_LINE_COLORS = ['#737D87', '#144386', '#940000'];

/** One period: its month, the value of each series and the range around it. */
export interface ChartRow {
  month: string;
  [field: string]: string | number | null;
}

export interface ChartSeries {
  key: Level;
  label: string;
  lineColor: string;
  dotColor: string;
  /** The fields of a row that hold the range. */
  rangeKeys?: { p25: string; p75: string };
}

export interface ChartSection {
  data: ChartRow[];
  series: ChartSeries[];
  yTickValues: number[];
}

export type MedianPrices = Partial<Record<`${Level}Result`, MedianPrice>>;

interface Request {
  data: MedianPrices;
  seriesLabels: Partial<Record<Level, string>>;
}

type PercentilesOf = (bucket: SalesBucket) => Percentiles | null | undefined;

/** Compares a project with its city and its state. */
export class BuildMedianPriceChartUseCase extends ObservableUseCase<
  [Request],
  Record<'price' | 'psf' | 'transactions', ChartSection>
> {
  execute(request: Request) {
    const percentiles = (percentilesOf: PercentilesOf) =>
      sectionOf(request, (bucket) => percentilesOf(bucket)?.percentile50th, percentilesOf);
    return of(
      success({
        price: percentiles((bucket) => bucket.pricePercentileAggregation),
        psf: percentiles((bucket) => bucket.psfPercentileAggregation),
        transactions: sectionOf(request, (bucket) => bucket.count),
      }),
    );
  }

  onException() {}
}
injects(BuildMedianPriceChartUseCase);

function sectionOf(
  { data, seriesLabels }: Request,
  readValue: (bucket: SalesBucket) => number | null | undefined,
  rangeOf?: PercentilesOf,
): ChartSection {
  const filled = levels
    .map((key) => ({ key, buckets: data[`${key}Result`]?.timeIntervalAggregation ?? [] }))
    .filter(({ buckets }) => buckets.length > 0);

  const rows = filled[0]?.buckets.map(({ name }, index): ChartRow => {
    const row: ChartRow = { month: formatMonth(name) };
    // The service sends every period to each, so that they meet by their position.
    for (const { key, buckets } of filled) {
      const bucket = buckets[index];
      row[key] = (bucket && readValue(bucket)) ?? null;
      if (!bucket || !rangeOf) continue;
      const range = rangeOf(bucket);
      row[`${key}_p25`] = range?.percentile25th ?? null;
      row[`${key}_p75`] = range?.percentile75th ?? null;
    }
    return row;
  });

  const values = filled.flatMap(({ buckets }) =>
    buckets.flatMap((bucket) => readValue(bucket) ?? []),
  );
  // Between two ticks of a count there is at least a whole one.
  const leastTop = rangeOf ? 0 : CHART_TICK_COUNT - 1;

  return {
    data: rows ?? [],
    series: filled.map(({ key }, index) => ({
      key,
      label: toTitleCase(seriesLabels[key]),
      lineColor: CHART_LINE_COLORS[index] ?? '',
      dotColor: CHART_DOT_COLORS[index] ?? '',
      ...(rangeOf && { rangeKeys: { p25: `${key}_p25`, p75: `${key}_p75` } }),
    })),
    yTickValues: generateYTicks([leastTop, ...values]),
  };
}

const CHART_TICK_COUNT = 6;

/** Ticks from 0 to at least the largest value, by a step with one digit that counts. */
export function generateYTicks(values: readonly number[], count = CHART_TICK_COUNT) {
  const top = values.reduce((largest, value) => Math.max(largest, value), 0);
  const raw = top / (count - 1);
  const magnitude = 10 ** Math.floor(Math.log10(raw));
  const step = top === 0 ? 1 : Math.ceil(raw / magnitude) * magnitude;
  return Array.from({ length: count }, (_, index) => index * step);
}
