import { useMemo } from 'react';
import { normalizeDateKey } from '../dates';
import { useUnifiedLPIUIState } from '../state';
import { type GraphMarkName, graphMarkNames } from './graphMarks';

export type MarkedDays = ReadonlySet<GraphMarkName>[];

/** What happened on each day of the graph. Price changes may become known after its points. */
export function useMarkedDays() {
  const { chartData, priceUpdateDates } = useUnifiedLPIUIState();
  return useMemo((): MarkedDays => {
    const priceDays = new Set(priceUpdateDates.map(normalizeDateKey));
    return chartData.lineChartData.map((point) => {
      const isMarked = (name: GraphMarkName) =>
        name === 'priceChanged' ? priceDays.has(point.x) : !!point[name];
      return new Set(graphMarkNames.filter(isMarked));
    });
  }, [chartData, priceUpdateDates]);
}
