import { Colors } from '@vd/base/theme/Colors';
import { Platform } from '@vd/base/theme/Platform';
import { useMemo } from 'react';
import { ChartBar, type Datum } from './ChartBar';
import {
  calculateBarRadius,
  crossAxisTickFormate,
  type DayEntry,
  generateChartData,
  isToday,
} from './chartData';
import type { LegendEntry } from './LegendChart';

export interface PromoteChartBarProps {
  data?: readonly DayEntry[];
  /** The first and the last day, as "2024-03-01". */
  startDate?: string;
  endDate?: string;
  thresholdValue?: number;
  noData?: string;
}

const legend = (
  title: string,
  symbol: LegendEntry['symbol'],
  color: string,
  size: number,
): LegendEntry => ({
  title,
  symbol,
  symbolStyle: {
    color,
    fontSize: Platform.SizeScale(size),
    marginHorizontal: Platform.SizeScale(5),
  },
});

const legendChart = [
  legend('Past Day(s)', ChartBar.symbol.Circle, Colors.aquaIsland, 18),
  legend('Present Day', ChartBar.symbol.Circle, Colors.java, 18),
  legend('Threshold Line', ChartBar.symbol.Line, Colors.cinnabar, 14),
];

const customFillBarColor = ({ datum }: Datum) =>
  isToday(datum.dateTime) ? Colors.java : Colors.aquaIsland;

const labelTooltip = ({ datum: { dateTime, value } }: Datum) =>
  value ? `${crossAxisTickFormate(dateTime)}\n ${value}` : '';

/** The figures of a promotion, day by day. */
export function PromoteChartBar({
  data,
  startDate = '',
  endDate = '',
  thresholdValue = 0,
  noData,
}: PromoteChartBarProps) {
  const points = useMemo(
    () => (startDate && endDate ? generateChartData(startDate, endDate, data) : []),
    [startDate, endDate, data],
  );
  return (
    <ChartBar
      data={points}
      x="dateTime"
      y="value"
      isEmpty={!data?.length}
      thresholdValue={thresholdValue}
      legendChart={legendChart}
      notDataText={noData}
      crossAxisTickFormateValue={crossAxisTickFormate}
      barRadius={calculateBarRadius(data?.length ?? 0)}
      labelTooltip={labelTooltip}
      fillBarColor={customFillBarColor}
    />
  );
}
