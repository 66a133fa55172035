import { type ChartOption, ChartView, layoutOf } from '@tessel/chart';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel } from '@tessel/theme';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChartSection } from './BuildMedianPriceChartUseCase';
import { LegendMarker } from './LegendMarker';
import { MedianChartTooltip } from './MedianChartTooltip';

const HEIGHT = 250;

interface Props {
  title: string;
  yAxisLabel: string;
  section: ChartSection;
  yTickFormat: (tick: number) => string;
  /** For the values in the tooltip. */
  format: (value: number) => string;
}

function useOption({ data, series, yTickValues }: ChartSection, yTickFormat: Props['yTickFormat']) {
  const { color } = useTessel();
  return useMemo((): ChartOption => {
    const label = { color: color('text/active/secondary') };
    const line = { lineStyle: { color: color('border/active/secondary') } };
    return {
      grid: { left: 0, right: 16, top: 8, bottom: 0 },
      xAxis: {
        data: data.map(({ month }) => month),
        boundaryGap: true,
        offset: 6,
        axisLabel: label,
        axisLine: line,
      },
      yAxis: {
        min: 0,
        max: yTickValues.at(-1),
        interval: yTickValues[1],
        axisLabel: { ...label, formatter: (tick) => yTickFormat(Number(tick)) },
        splitLine: line,
      },
      series: series.map(({ key, lineColor, dotColor }) => ({
        name: key,
        type: 'line',
        data: data.map((row) => {
          const value = row[key];
          return typeof value === 'number' ? value : null;
        }),
        symbol: 'circle',
        symbolSize: 8,
        lineStyle: { width: 2, color: lineColor },
        itemStyle: { color: dotColor },
      })),
    };
  }, [data, series, yTickValues, yTickFormat, color]);
}

/** Up to three places over time. */
export function MedianChart({ title, yAxisLabel, section, yTickFormat, format }: Props) {
  const { spacing } = useTessel();
  const [width, setWidth] = useState(0);
  const option = useOption(section, yTickFormat);
  const layout = useMemo(() => layoutOf(option, width, HEIGHT), [option, width]);
  return (
    <View style={{ gap: spacing('x2') }}>
      <Text typography="label/m" role="heading">
        {title}
      </Text>
      <Text typography="caption/xs" color="text/active/secondary">
        {yAxisLabel}
      </Text>
      <View
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.canvas}
      >
        {width > 0 && (
          <>
            <ChartView
              ref={null}
              option={option}
              width={width}
              height={HEIGHT}
              dataSource={section.data}
            />
            <MedianChartTooltip
              layout={layout}
              rows={section.data}
              series={section.series}
              format={format}
            />
          </>
        )}
      </View>
      <View style={[styles.legend, { gap: spacing('x3') }]}>
        {section.series.map((one) => (
          <View key={one.key} style={[styles.entry, { gap: spacing('x1') }]}>
            <LegendMarker {...one} />
            <Text typography="body/xs" style={shrinking}>
              {one.label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The tooltip of one chart reaches over what stands above it.
  canvas: { height: HEIGHT, zIndex: 1 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  entry: { flexDirection: 'row', alignItems: 'center' },
});
