import dayjs from 'dayjs';
import { ChartType } from '../store/chartCodes';
import type { GraphMonth, MonthlyTrend } from '../store/records';
import { keyOf } from './measures';

export const formatDateFromMonthYear = (month: number, year: number) =>
  dayjs(new Date(year, month - 1)).format('MMM YY');

interface SizeTrend {
  size: number;
  trend: readonly MonthlyTrend[];
}

/** Puts the trends of all sizes together, month by month. */
export function buildGraphMonths(trends: readonly SizeTrend[]): GraphMonth[] {
  const months = new Map<number, GraphMonth>();
  for (const { size, trend } of trends) {
    for (const { month, year, psf, transactedPrice, transactionCount } of trend) {
      const time = year * 12 + month;
      const record = months.get(time) ?? { monthNames: formatDateFromMonthYear(month, year) };
      months.set(time, record);
      if (!psf?.median || psf.median <= 0) continue;
      record[keyOf(size, ChartType.MedianPsf)] = psf.median;
      record[keyOf(size, ChartType.TransactionCount)] = transactionCount ?? 0;
      record[keyOf(size, ChartType.MedianPrice)] = transactedPrice?.median ?? 0;
    }
  }
  return [...months].sort(([one], [other]) => one - other).map(([, record]) => record);
}
