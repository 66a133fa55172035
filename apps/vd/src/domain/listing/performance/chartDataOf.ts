import type { OverviewCard } from '@core/services/agent-insights/performanceCodes';
import type { DayTrend, PerformanceOverview } from './PerformanceReplies';
import { generateDateRange } from './performanceDates';

/** A day on the graph, with the products that ran. */
export type ChartPoint = Partial<DayTrend> & { x: string; y: number };

/**
 * One point for every day of the period, also for those on which nothing was counted. The service may
 * leave out which days it has counted: then they are those that it was asked for.
 */
export function chartDataOf(
  { dateRange, trendData }: PerformanceOverview,
  selectedCard: OverviewCard,
  asked: { startDate?: string; endDate?: string },
) {
  const trends = new Map(trendData.map((day) => [day.date, day]));
  const days =
    trendData.length > 0 ? generateDateRange(dateRange.startDate ? dateRange : asked) : [];
  const lineChartData = days.map((x): ChartPoint => {
    const day = trends.get(x);
    return { ...day, x, y: day?.[selectedCard] ?? 0 };
  });
  return { lineChartData, maxYValue: 2 * Math.max(0, ...lineChartData.map(({ y }) => y)) };
}
