import type { PerformanceTrendPoint } from '@core/services/agent-insights';
import type { AdProductFlag, ChartData, OverviewCardType } from '../constants';
import { generateDateRange } from '../dates';
import type { AdProductsByDate } from './buildAdProductsByDate';

const flags = [
  'zippon',
  'zipponPro',
  'featured',
  'repost',
  'promoted',
  'boost',
  'superboost',
] satisfies AdProductFlag[];

interface Input {
  metric: OverviewCardType;
  startDate: string;
  endDate: string;
  trendData?: readonly PerformanceTrendPoint[];
  /** In place of the ad products that the trend names. */
  adProducts?: AdProductsByDate;
}

/** One point for each day of the range. */
export function buildChartData({
  metric,
  startDate,
  endDate,
  trendData = [],
  adProducts,
}: Input): ChartData {
  const trend = new Map(trendData.map((day) => [day.date, day]));
  const lineChartData = generateDateRange(startDate, endDate).map((day) => {
    const entry = trend.get(day);
    const products = adProducts ? adProducts[day] : entry;
    return {
      x: day,
      y: entry?.[metric] || 0,
      ...Object.fromEntries(flags.map((flag) => [flag, !!products?.[flag]])),
    };
  });
  return {
    // The upper half is for the popover.
    maxYValue: 2 * Math.max(0, ...lineChartData.map(({ y }) => y)),
    maxXValue: lineChartData.length,
    lineChartData,
    isDataAvailable: true,
  };
}
