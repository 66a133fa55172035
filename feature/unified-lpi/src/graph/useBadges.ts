import { useState } from 'react';
import { GraphLegends } from '../constants';
import { normalizeDateKey } from '../dates';
import { useIsLpiRealtimeEnabled, useUnifiedLPIUIState } from '../state';

/** The names of what happened on a day. The list stays the same one while they do. */
export function useBadges() {
  const { lpiData, chartData, priceUpdateDates } = useUnifiedLPIUIState();
  const isRealtime = useIsLpiRealtimeEnabled();
  const [badges, setBadges] = useState<readonly string[]>([]);

  // The newest numbers do not say which ad products ran; the points of the graph do.
  const days: readonly { date: string }[] = isRealtime
    ? chartData.lineChartData.map(({ x, ...point }) => ({ ...point, date: x }))
    : (lpiData?.trendData ?? []);

  function updateBadges(date: string) {
    const key = normalizeDateKey(date);
    const day = days.find((one) => normalizeDateKey(one.date) === key) ?? {};
    const flags = Object.entries(day).flatMap(([name, value]) => (value === true ? name : []));
    const isPriceChanged = priceUpdateDates.some((one) => normalizeDateKey(one) === key);
    const next = isPriceChanged ? [...flags, GraphLegends.PriceChanged] : flags;
    setBadges((held) => (held.join() === next.join() ? held : next));
  }

  return { badges, updateBadges };
}
