import { useTessel } from '@tessel/theme';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo } from 'react';
import { Dimensions, StyleSheet, View, type ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type {
  ChartOption,
  ChartSeries,
  PlotRow,
  PlotSeries,
  TooltipData,
  TooltipFormatter,
} from './ChartOption';
import { ChartView } from './ChartView';
import { CHART_HEIGHT } from './constants';
import { PlotContext } from './PlotContext';
import { useChartSeries, useResolvedPalette, useSeriesFromType } from './useChartSeries';
import { usePlotOption } from './usePlotOption';
import { useTooltip } from './useTooltip';

// One each for every render, since a new list of rows closes the tooltip.
const noRows: PlotRow[] = [];
const noSeries: ChartSeries[] = [];
const screenWidth = Dimensions.get('screen').width;

export interface PlotHandle {
  closeTooltip: () => void;
}

export interface PlotProps extends Omit<ViewProps, 'children'> {
  ref?: Ref<PlotHandle>;
  /** Of the only series, when none is described. */
  type?: string;
  data?: PlotRow[];
  series?: PlotSeries[];
  xAxisKey?: string;
  xAxisTitle?: string;
  yAxisTitle?: string;
  showGrid?: boolean;
  showXAxis?: boolean;
  showYAxis?: boolean;
  showTooltip?: boolean;
  showLegend?: boolean;
  colorPalette?: readonly string[];
  gridTop?: number;
  gridBottom?: number;
  width?: number;
  height?: number;
  options?: ChartOption;
  tooltipFormatter?: TooltipFormatter;
  /** Draws the tooltip in place of the chart's own. */
  renderTooltip?: (data: TooltipData) => ReactNode;
  /** Follows the finger without waiting for a render. */
  touched?: SharedValue<TooltipData | null>;
  /** The finger begins to slide over the plot. */
  onSlide?: () => void;
}

/** Draws rows as lines and bars. */
export function Plot({
  ref,
  type,
  data = noRows,
  series,
  xAxisKey,
  xAxisTitle,
  yAxisTitle,
  showGrid = true,
  showXAxis = true,
  showYAxis = true,
  showTooltip = true,
  showLegend = false,
  colorPalette,
  gridTop,
  gridBottom,
  width = screenWidth,
  height = CHART_HEIGHT,
  options,
  tooltipFormatter,
  renderTooltip,
  touched,
  onSlide,
  style,
  ...view
}: PlotProps) {
  const { spacing } = useTessel();
  const { tooltipData, chartRef, handleTooltipChange, closeTooltip } = useTooltip();
  useImperativeHandle(ref, () => ({ closeTooltip }), [closeTooltip]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what it told of is no longer there
  useEffect(closeTooltip, [data, closeTooltip]);

  const isTooltipCustom = showTooltip && !!renderTooltip;
  const customOptions = useMemo(
    () => (isTooltipCustom ? withoutTooltipBox(options) : options),
    [isTooltipCustom, options],
  );
  const descriptions = useSeriesFromType(series, type);
  const resolvedPalette = useResolvedPalette(colorPalette);
  const chartSeries = useChartSeries({
    data,
    series: descriptions,
    resolvedPalette,
    fallbackSeries: noSeries,
  });
  const option = usePlotOption({
    data,
    xAxisKey,
    xAxisTitle,
    yAxisTitle,
    showGrid,
    showXAxis,
    showYAxis,
    showTooltip,
    tooltipFormatter,
    showLegend,
    gridTop: gridTop ?? spacing('x2'),
    gridBottom: gridBottom ?? spacing('x4'),
    series: descriptions,
    chartSeries,
    customOptions,
  });
  const context = useMemo(() => ({ width, tooltipData }), [width, tooltipData]);

  return (
    <PlotContext value={context}>
      <View {...view} style={[styles.plot, style]}>
        <ChartView
          ref={chartRef}
          option={option}
          width={width}
          height={height}
          dataSource={data}
          onTooltipChange={isTooltipCustom ? handleTooltipChange : undefined}
          touched={touched}
          onSlide={onSlide}
        />
        {isTooltipCustom && tooltipData && renderTooltip?.(tooltipData)}
      </View>
    </PlotContext>
  );
}
Plot.displayName = 'Chart.Plot';

/** The chart still marks the point under the finger. */
const withoutTooltipBox = (options: ChartOption = {}): ChartOption => ({
  ...options,
  tooltip: { ...(Array.isArray(options.tooltip) ? {} : options.tooltip), showContent: false },
});

const styles = StyleSheet.create({ plot: { alignItems: 'center' } });
