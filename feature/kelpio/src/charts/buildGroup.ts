import type { ChartRow, ChartSeries } from './BuildMedianPriceChartUseCase';

const numberAt = (row: ChartRow, field?: string) => {
  const value = field === undefined ? undefined : row[field];
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
};

const labelKeys = {
  state: 'table.charts.tooltip.stateBenchmark',
  city: 'table.charts.tooltip.cityBenchmark',
  project: 'table.charts.tooltip.yourSearch',
};

export interface TooltipGroup extends Pick<ChartSeries, 'key' | 'lineColor' | 'dotColor'> {
  /** The key of its text, which takes the name of the place. */
  labelKey: string;
  place: string;
  /** With a label where there is a range around the median. */
  rows: { labelKey?: string; value: number }[];
}

/** What one series has to say of a period, if anything. */
export function buildGroup(row: ChartRow, series: ChartSeries): TooltipGroup | undefined {
  const { key, label, lineColor, dotColor, rangeKeys } = series;
  const value = numberAt(row, key);
  if (value === undefined) return undefined;
  const [low, high] = [numberAt(row, rangeKeys?.p25), numberAt(row, rangeKeys?.p75)];
  const rows =
    low === undefined || high === undefined
      ? [{ value }]
      : [
          { labelKey: 'table.charts.tooltip.25th', value: low },
          { labelKey: 'table.charts.tooltip.median', value },
          { labelKey: 'table.charts.tooltip.75th', value: high },
        ];
  return { key, lineColor, dotColor, labelKey: labelKeys[key], place: label, rows };
}
