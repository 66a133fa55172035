import { ChartType } from '../store/chartCodes';
import type { GraphMonth } from '../store/records';

interface Measure {
  /** On the axis. */
  label: string;
  /** Ends the keys of its series, after the size. */
  suffix: string;
  title: string;
}

const measures: Record<ChartType, Measure> = {
  [ChartType.MedianPsf]: { label: 'PSF (S$)', suffix: 'sqft', title: 'Median PSF' },
  [ChartType.MedianPrice]: {
    label: 'Price (S$)',
    suffix: 'sqft_medianPrice',
    title: 'Median Price',
  },
  [ChartType.TransactionCount]: {
    label: 'Vol',
    suffix: 'sqft_transactionCount',
    title: 'Transaction Volume',
  },
};

export const getChartTypeLabel = (measure: ChartType) => measures[measure].label;

export const titleOfMeasure = (measure: ChartType) => measures[measure].title;

export const keyOf = (size: number, measure: ChartType) => `${size}${measures[measure].suffix}`;

const sizeOf = (key: string) => Number(/\d+/.exec(key)?.[0] ?? 0);

/** The series of a measure that have anything to show, by size. */
export function checkChartType(measure: ChartType, months: readonly GraphMonth[]) {
  const keys = months.flatMap((month) =>
    Object.keys(month).filter(
      (key) => key.endsWith(measures[measure].suffix) && Number(month[key]) > 0,
    ),
  );
  return [...new Set(keys)].sort((one, other) => sizeOf(one) - sizeOf(other));
}

export const availableColors = ['#0071EA', '#FF5405', '#00CC70', '#B357FF', '#00C4C7', '#F2A926'];

export interface ChartCategory {
  key: string;
  label: string;
  color: string;
}

/** The lines of the graph, as its legend names them. */
export const generateChartCategories = (
  measure: ChartType,
  months: readonly GraphMonth[],
): ChartCategory[] =>
  checkChartType(measure, months).map((key, index) => ({
    key,
    label: key.replace(measures[measure].suffix, ' sqft'),
    color: availableColors[index % availableColors.length] ?? '',
  }));

/** All transactions of a month. */
export function calculateTotalTransactionCount(month?: GraphMonth) {
  const { suffix } = measures[ChartType.TransactionCount];
  return Object.entries(month ?? {}).reduce(
    (total, [key, count]) => (key.endsWith(suffix) ? total + (Number(count) || 0) : total),
    0,
  );
}
