import { formatISODateForCurrentLocale } from '@core/i18n';
import { Chart, type PlotSeries, type TooltipData, useLinearGradient } from '@tessel/chart';
import { useAtomValue } from 'jotai';
import { memo, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { lpiDateFormatType } from '../dates';
import { chartDataAtom, useUnifiedLPIConfig } from '../state';
import { onceEver } from '../unifiedLPIStorage';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { type GraphMarkName, graphMarkNames, graphMarks, LINE_COLOR } from './graphMarks';
import { Popover } from './Popover';
import type { MarkedDays } from './useMarkedDays';

interface Props {
  days: MarkedDays;
  label: string;
}

/**
 * The days of the chosen metric as a line, and along it what happened to the listing. It is drawn anew
 * only for other days: the form over it changes with each letter.
 */
export const MetricPlot = memo(({ days, label }: Props) => {
  const { listingId, locale } = useUnifiedLPIConfig();
  const chartData = useAtomValue(chartDataAtom);
  const { trackGraphHoverFirstInteraction } = useUnifiedLPIAnalytics();
  const gradientOf = useLinearGradient();
  const [width, setWidth] = useState(0);

  const touched = useSharedValue<TooltipData | null>(null);
  const x = useDerivedValue(() => touched.value?.x ?? 0);
  const date = useDerivedValue(() => String(touched.value?.row.date ?? ''));
  const count = useDerivedValue(() => Number(touched.value?.row.count ?? 0));

  const isSlideKnown = useRef(false);
  const recordFirstSlide = () => {
    if (isSlideKnown.current) return;
    isSlideKnown.current = true;
    onceEver(
      `graph_interaction_first_scroll_performance_view-${listingId}`,
      trackGraphHoverFirstInteraction,
    );
  };

  const rows = useMemo(
    () =>
      chartData.lineChartData.map((point) => ({
        date: point.x,
        count: point.y,
        name: formatISODateForCurrentLocale(point.x, lpiDateFormatType, locale),
      })),
    [chartData, locale],
  );

  const series = useMemo((): PlotSeries[] => {
    const valuesOf = (mark: GraphMarkName) =>
      rows.map((row, index) => {
        if (!days[index]?.has(mark)) return null;
        // A bar is as high as the highest point, so that it shows on a quiet day, too.
        return graphMarks[mark].barWidth ? chartData.maxYValue / 2 : row.count;
      });
    const marks = graphMarkNames.filter((mark) => days.some((day) => day.has(mark)));
    return [
      {
        type: 'line',
        dataKey: 'count',
        color: LINE_COLOR,
        area: true,
        // A single day makes no line.
        options: { symbol: rows.length === 1 ? 'circle' : 'none', lineStyle: { width: 2 } },
      },
      ...marks.map((mark): PlotSeries => {
        const { color: markColor, barWidth } = graphMarks[mark];
        const data = valuesOf(mark);
        return barWidth
          ? {
              type: 'bar',
              dataKey: mark,
              barWidth,
              // Products of one day stand in one place, the narrow before the wide.
              options: {
                data,
                barGap: '-100%',
                itemStyle: { color: gradientOf(markColor, `${markColor}00`) },
              },
            }
          : {
              type: 'line',
              dataKey: mark,
              color: markColor,
              options: { data, lineStyle: { width: 0 } },
            };
      }),
    ];
  }, [rows, days, chartData.maxYValue, gradientOf]);

  const options = useMemo(
    () => ({ yAxis: { max: chartData.maxYValue, minInterval: 1 } }),
    [chartData.maxYValue],
  );

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Chart.Plot
          accessible
          role="img"
          aria-label={label}
          data={rows}
          series={series}
          width={width}
          options={options}
          touched={touched}
          onSlide={recordFirstSlide}
          renderTooltip={() => <Popover x={x} date={date} count={count} />}
        />
      )}
    </View>
  );
});
MetricPlot.displayName = 'MetricPlot';
