import { type Tessel, useTessel } from '@tessel/theme';
import { useMemo } from 'react';
import type {
  Axis,
  ChartOption,
  ChartSeries,
  Grid,
  PlotRow,
  PlotSeries,
  TooltipFormatter,
} from './ChartOption';

export const DEFAULT_GRID = (
  hasYAxisTitle: boolean,
  hasXAxisTitle: boolean,
  isLegendVisible: boolean,
): Grid => {
  const bottom = hasXAxisTitle ? 60 : 16;
  return {
    left: hasYAxisTitle ? '20%' : 12,
    right: 16,
    bottom: isLegendVisible ? 48 : bottom,
    top: 8,
  };
};

export interface PlotOptionInput {
  data: readonly PlotRow[];
  xAxisKey?: string;
  xAxisTitle?: string;
  yAxisTitle?: string;
  showGrid?: boolean;
  showXAxis?: boolean;
  showYAxis?: boolean;
  showTooltip?: boolean;
  tooltipFormatter?: TooltipFormatter;
  showLegend?: boolean;
  gridTop?: number;
  gridBottom?: number;
  series?: PlotSeries[];
  chartSeries?: ChartSeries[];
  customOptions?: ChartOption;
}

const noSeries: never[] = [];

/** The option document of a plot. What the caller sets for an axis, grid or tooltip is laid over ours. */
export function usePlotOption({
  data,
  xAxisKey,
  xAxisTitle,
  yAxisTitle,
  showGrid = true,
  showXAxis = true,
  showYAxis = true,
  showTooltip = true,
  tooltipFormatter,
  showLegend = false,
  gridTop,
  gridBottom,
  series = noSeries,
  chartSeries = noSeries,
  customOptions,
}: PlotOptionInput): ChartOption {
  const tessel = useTessel();
  const labels = useMemo(
    () => data.map((row) => String(row[xAxisKey ?? 'name'] ?? row.name ?? row.label ?? '')),
    [data, xAxisKey],
  );

  return useMemo(() => {
    const isLegendVisible = showLegend && (series.length > 0 || chartSeries.length > 0);
    const hasBars = series.some(({ type }) => type === 'bar');
    const tooltip = showTooltip
      ? { trigger: 'axis', confine: true, formatter: tooltipFormatter }
      : undefined;
    const grid = showGrid
      ? withEdges(DEFAULT_GRID(!!yAxisTitle, !!xAxisTitle, isLegendVisible), gridTop, gridBottom)
      : undefined;
    return {
      legend: isLegendVisible ? { top: 0, left: 'center' } : undefined,
      ...customOptions,
      grid: gridOf(grid, customOptions),
      xAxis: mergeAxis(
        showXAxis ? categoryAxis(tessel, labels, hasBars, xAxisTitle) : { show: false },
        customOptions?.xAxis,
      ),
      yAxis: mergeAxis(
        showYAxis ? valueAxis(tessel, yAxisTitle) : { show: false },
        customOptions?.yAxis,
      ),
      tooltip: tooltipOf(tooltip, customOptions?.tooltip),
      series: customOptions?.series ?? chartSeries,
    };
  }, [
    tessel,
    labels,
    xAxisTitle,
    yAxisTitle,
    showGrid,
    showXAxis,
    showYAxis,
    showTooltip,
    tooltipFormatter,
    showLegend,
    gridTop,
    gridBottom,
    series,
    chartSeries,
    customOptions,
  ]);
}

const withEdges = (grid: Grid, top = grid.top, bottom = grid.bottom): Grid => ({
  ...grid,
  top,
  bottom,
});

/** A caller that names the grid and gives none has none. */
function gridOf(standard: Grid | undefined, options: ChartOption = {}) {
  if (!('grid' in options)) return standard;
  const { grid } = options;
  return grid && !Array.isArray(grid) ? { ...standard, ...grid } : grid;
}

function tooltipOf(standard: ChartOption['tooltip'], own: ChartOption['tooltip']) {
  if (!own) return standard;
  return Array.isArray(own) ? own : { ...standard, ...own };
}

const mergeAxis = (standard: Axis, own: Axis = {}): Axis => ({
  ...standard,
  ...own,
  axisLabel: { ...standard.axisLabel, ...own.axisLabel },
  axisLine: { ...standard.axisLine, ...own.axisLine },
  splitLine: { ...standard.splitLine, ...own.splitLine },
});

function categoryAxis(
  { color, spacing }: Tessel,
  data: string[],
  boundaryGap: boolean,
  name?: string,
): Axis {
  const axisColor = color('text/active/secondary');
  return {
    type: 'category',
    data,
    boundaryGap,
    name,
    nameLocation: 'middle',
    nameGap: 30,
    nameTextStyle: { color: axisColor },
    axisLabel: { show: true, formatter: String, color: axisColor },
    axisLine: { lineStyle: { color: axisColor } },
    offset: spacing('x2'),
  };
}

const valueAxis = ({ color }: Tessel, name?: string): Axis => ({
  type: 'value',
  name,
  nameLocation: 'middle',
  nameGap: 60,
  nameRotate: 90,
  axisLabel: { formatter: String, color: color('text/active/secondary') },
  splitLine: { lineStyle: { type: 'solid', color: color('border/active/secondary') } },
});
