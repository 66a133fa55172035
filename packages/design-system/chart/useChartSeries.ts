import { useTessel } from '@tessel/theme';
import { useMemo } from 'react';
import type { ChartSeries, PlotRow, PlotSeries } from './ChartOption';
import { DEFAULT_COLOR_PALETTE, resolveColor } from './colors';

export const DEFAULT_BAR_SERIES = {
  barWidth: 16,
  borderRadius: [4, 4, 0, 0],
  barGap: '20%',
  barCategoryGap: '40%',
};
export const DEFAULT_LINE_SERIES = { smooth: true, symbolSize: 8, lineWidth: 3, areaOpacity: 0.2 };

const noSeries: PlotSeries[] = [];

/** A plot that is only told its type draws the member "value" of its rows. */
export const useSeriesFromType = (series?: PlotSeries[], type?: string) =>
  useMemo(() => {
    if (series?.length) return series;
    return type ? [{ type, dataKey: 'value', name: 'value' }] : noSeries;
  }, [series, type]);

export function useResolvedPalette(colorPalette?: readonly string[]) {
  const { color } = useTessel();
  return useMemo(() => {
    const palette = colorPalette?.length ? colorPalette : DEFAULT_COLOR_PALETTE;
    return [...new Set(palette.flatMap((entry) => resolveColor(entry, color) ?? []))];
  }, [colorPalette, color]);
}

function numberOf(value: unknown) {
  const number = Number(value ?? 0);
  return Number.isFinite(number) ? number : 0;
}

function builtSeries(
  { type, dataKey, name = dataKey, stack, barWidth, smooth, area }: PlotSeries,
  rows: readonly PlotRow[],
  color: string,
): ChartSeries {
  const data = rows.map((row) => numberOf(row[dataKey]));
  const emphasis = { focus: 'series' };
  if (type === 'bar') {
    const { borderRadius, ...bar } = DEFAULT_BAR_SERIES;
    return {
      ...bar,
      name,
      type,
      data,
      stack,
      itemStyle: { color, borderRadius },
      emphasis,
      barWidth: barWidth ?? bar.barWidth,
    };
  }
  const line = DEFAULT_LINE_SERIES;
  return {
    name,
    type: 'line',
    data,
    smooth: smooth ?? line.smooth,
    stack,
    symbol: 'circle',
    symbolSize: line.symbolSize,
    lineStyle: { width: line.lineWidth, color },
    itemStyle: { color },
    areaStyle: area ? { color, opacity: line.areaOpacity } : { color: 'transparent', opacity: 0 },
    emphasis,
  };
}

const withOptions = (series: ChartSeries, options: Partial<ChartSeries>): ChartSeries => ({
  ...series,
  ...options,
  itemStyle: { ...series.itemStyle, ...options.itemStyle },
  lineStyle: { ...series.lineStyle, ...options.lineStyle },
  areaStyle: { ...series.areaStyle, ...options.areaStyle },
  emphasis: { ...series.emphasis, ...options.emphasis },
});

interface Input {
  data: readonly PlotRow[];
  series: PlotSeries[];
  resolvedPalette: string[];
  fallbackSeries: ChartSeries[];
}

/** What the chart view draws for each description. */
export function useChartSeries({ data, series, resolvedPalette, fallbackSeries }: Input) {
  const { color } = useTessel();
  return useMemo(() => {
    if (series.length === 0) return fallbackSeries;
    const palette = resolvedPalette.length ? resolvedPalette : [color('fill/charts/blue')];
    let taken = 0;
    return series.map((description) => {
      // A series with a colour of its own leaves those of the palette to the others.
      const own = resolveColor(description.color, color);
      const built = builtSeries(description, data, own ?? palette[taken++ % palette.length] ?? '');
      return description.options ? withOptions(built, description.options) : built;
    });
  }, [data, series, resolvedPalette, fallbackSeries, color]);
}
