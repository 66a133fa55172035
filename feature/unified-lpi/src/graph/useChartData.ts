import { succeededOr } from '@core/result';
import { useEffect } from 'react';
import { CARD_TOTAL_KEY, EMPTY_CHART_DATA } from '../constants';
import {
  useIsLpiRealtimeEnabled,
  useOverviewResult,
  useUnifiedLPIUIState,
  useUtilizedCreditResult,
} from '../state';
import { buildAdProductsByDate } from './buildAdProductsByDate';
import { buildChartData } from './buildChartData';

/** Keeps the points of the graph in step with the chosen metric, the period and the numbers. */
export function useChartData() {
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
