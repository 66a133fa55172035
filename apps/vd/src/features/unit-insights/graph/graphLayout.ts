import type { ChartType, IntentType } from '../store/chartCodes';
import type { GraphMonth } from '../store/records';
import type { ChartCategory } from './measures';
import { calculateYDomain, ticksOf } from './verticalRange';

interface Size {
  width: number;
  height: number;
}

/** Around the lines, for what is written there. */
const margin = { left: 52, right: 22, top: 24, bottom: 24 };
const mostMonthNames = 6;

/** Where everything stands in a graph. */
export function layOutGraph(
  { width, height }: Size,
  months: readonly GraphMonth[],
  categories: readonly ChartCategory[],
  measure: ChartType,
  intent: IntentType,
) {
  const values = months
    .flatMap((month) => categories.map(({ key }) => Number(month[key])))
    .filter((value) => value > 0);
  const domain = calculateYDomain(values, measure, intent);
  const ticks = [...new Set(ticksOf(domain, measure))];
  const [lowest, highest] = [Math.min(...ticks, ...domain), Math.max(...ticks, ...domain)];
  const [left, right] = [margin.left, width - margin.right];
  const bottom = height - margin.bottom;
  const step = (right - left) / Math.max(months.length - 1, 1);
  return {
    width,
    height,
    left,
    right,
    bottom,
    step,
    ticks,
    monthEvery: Math.ceil(months.length / mostMonthNames),
    xOf: (index: number) => left + index * step,
    // Where all values are the same there is no range to stand in.
    yOf: (value: number) =>
      highest > lowest
        ? bottom - ((value - lowest) / (highest - lowest)) * (bottom - margin.top)
        : (bottom + margin.top) / 2,
  };
}

export type GraphLayout = ReturnType<typeof layOutGraph>;
