import { formatNumber } from '@core/i18n/format';
import { Chart, type PlotSeries, type TooltipData, useLinearGradient } from '@tessel/chart';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { lpiDateFormatType } from '@vd/domain/listing/performance/performanceCodes';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { chartColors, priceColor } from './graphLook';
import { useProductMarks } from './useProductMarks';

/** The selected count from day to day, with the days of paid products and of other prices. */
export const CompositeChart = observer(() => {
  const { chartData, data, priceUpdateDates } = useStore().listingPerformanceInsightsService;
  const { color } = useTessel();
  const gradientOf = useLinearGradient();
  const { formatMessage, locale } = useLocalize();
  const window = useWindowDimensions();
  const marks = useProductMarks();

  const size = { width: 0.9 * window.width, height: 0.3 * window.height };
  const { lineChartData: days, maxYValue } = chartData;
  if (days.length === 0) {
    return (
      <View style={[styles.empty, size]}>
        <Text typography="caption/xs" color="text/inactive/primary" style={styles.emptyText}>
          {formatMessage({ id: 'listing_performance.no_data' })}
        </Text>
      </View>
    );
  }

  const metric = formatMessage({ id: `listing_performance.${data.selectedCard}` });
  const rows = days.map((day) => ({
    name: formatISODateForCurrentLocale(day.x, lpiDateFormatType, locale),
    count: day.y,
  }));
  const isOtherPrice = ({ x }: { x: string }) => priceUpdateDates.includes(x);
  const series: PlotSeries[] = [
    {
      type: 'line',
      dataKey: 'count',
      color: chartColors[data.selectedCard],
      smooth: false,
      area: true,
      // A single day makes no line.
      options: { symbol: days.length === 1 ? 'circle' : 'none' },
    },
    ...marks.map(
      (mark): PlotSeries => ({
        type: 'bar',
        dataKey: mark.label,
        // No wider than its day.
        barWidth: mark.isWide ? size.width : 2,
        options: {
          data: days.map((day) => (mark.runs(day) ? maxYValue || 1 : null)),
          barGap: '-100%',
          itemStyle: { color: gradientOf(color(mark.color), '#FFFFFF66') },
        },
      }),
    ),
    {
      type: 'line',
      dataKey: 'price',
      color: priceColor,
      options: {
        data: days.map((day) => (isOtherPrice(day) ? day.y : null)),
        lineStyle: { width: 0 },
      },
    },
  ];

  const describe = ({ index, row }: TooltipData) => {
    const day = days[index];
    const running = marks.filter(({ runs }) => day && runs(day)).map(({ label }) => label);
    const legends = day && isOtherPrice(day) ? [...running, 'price'] : running;
    return [
      row.name,
      `${metric}: ${formatNumber(Number(row.count))}`,
      ...legends.map((label) => formatMessage({ id: `graph_legend.${label}` })),
    ].join('\n');
  };

  return (
    <Chart.Plot
      accessible
      role="img"
      aria-label={metric}
      data={rows}
      series={series}
      options={{ yAxis: { max: maxYValue, minInterval: 1 } }}
      tooltipFormatter={describe}
      {...size}
    />
  );
});
CompositeChart.displayName = 'CompositeChart';

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center' },
  emptyText: { maxWidth: 300, textAlign: 'center' },
});
