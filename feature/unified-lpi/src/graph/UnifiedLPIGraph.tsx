import { succeededOr } from '@core/result';
import type { PerformanceTrendPoint } from '@core/services/agent-insights';
import { useEffect } from 'react';
import { Pressable } from 'react-native';
import {
  type AdProductFlag,
  CARD_TOTAL_KEY,
  type ChartData,
  EMPTY_CHART_DATA,
  type OverviewCardType,
} from '../constants';
import { generateDateRange } from '../dates';
import {
  useIsLpiRealtimeEnabled,
  useOverviewResult,
  useUnifiedLPIConfig,
  useUnifiedLPIUIState,
  useUtilizedCreditResult,
} from '../state';
import { onceEver } from '../unifiedLPIStorage';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { type AdProductsByDate, buildAdProductsByDate } from './buildAdProductsByDate';
import { CompositeChart } from './CompositeChart';

/** How the listing does day by day. */
export function UnifiedLPIGraph() {
  useChartData();
  const { listingId } = useUnifiedLPIConfig();
  const { trackGraphClickFirstInteraction } = useUnifiedLPIAnalytics();
  const recordFirstTap = () =>
    onceEver(
      `graph_interaction_first_tap_performance_view-${listingId}`,
      trackGraphClickFirstInteraction,
    );

  return (
    // Screen readers stop at what is inside.
    <Pressable accessible={false} testID="performance-graph" onTouchStart={recordFirstTap}>
      <CompositeChart />
    </Pressable>
  );
}

/** Keeps the points of the graph in step with the chosen metric, the period and the numbers. */
function useChartData() {
  const { selectedCard, dateRange, setChartData } = useUnifiedLPIUIState();
  const overview = useOverviewResult();
  const credit = useUtilizedCreditResult();
  const isRealtime = useIsLpiRealtimeEnabled();

  useEffect(() => {
    if (overview?.status !== 'success') return;
    if (!(overview.data[CARD_TOTAL_KEY[selectedCard]] > 0)) {
      setChartData(EMPTY_CHART_DATA);
      return;
    }
    // The card that was pressed moves first.
    const build = requestIdleCallback(() => {
      const records = succeededOr(credit, null)?.records ?? [];
      const { startDate, endDate } = dateRange;
      setChartData(
        buildChartData({
          metric: selectedCard,
          startDate,
          endDate,
          trendData: overview.data.trendData,
          adProducts: isRealtime ? buildAdProductsByDate(records) : undefined,
        }),
      );
    });
    return () => cancelIdleCallback(build);
  }, [selectedCard, overview, dateRange, isRealtime, credit, setChartData]);
}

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
