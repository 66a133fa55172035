import { memo, type Ref, useMemo } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { ChartAxes } from './ChartAxes';
import { ChartMarks } from './ChartMarks';
import type { ChartOption, ChartSeries, PlotRow, TooltipData } from './ChartOption';
import { ChartTouch } from './ChartTouch';
import { layoutOf } from './chartLayout';

export interface ChartInstance {
  /** Takes the mark off the point that was touched. */
  dispatchAction(action: { type: 'downplay'; seriesIndex: number }): void;
}

interface Props {
  ref: Ref<ChartInstance>;
  option: ChartOption;
  width: number;
  height: number;
  /** The rows that the categories stand for. */
  dataSource: readonly PlotRow[];
  /** Called whenever the finger comes to another category, and with null when it lets go of one. */
  onTooltipChange?: (data: TooltipData | null) => void;
  touched?: SharedValue<TooltipData | null>;
  onSlide?: () => void;
}

/** Draws an option document. */
export const ChartView = memo(({ option, width, height, ...touch }: Props) => {
  const layout = useMemo(() => layoutOf(option, width, height), [option, width, height]);
  const series = option.series ?? [];
  const offsets = useMemo(() => barOffsets(series), [series]);

  return (
    <View style={{ width, height }}>
      <Svg width={width} height={height}>
        <ChartAxes option={option} layout={layout} width={width} height={height} />
        {(['bar', 'line'] as const).map((type) =>
          series.map(
            (one, index) =>
              one.type === type && (
                <ChartMarks
                  key={one.name}
                  series={one}
                  index={index}
                  layout={layout}
                  offset={offsets[index] ?? 0}
                />
              ),
          ),
        )}
      </Svg>
      {option.tooltip && <ChartTouch option={option} layout={layout} {...touch} />}
    </View>
  );
});
ChartView.displayName = 'ChartView';

/** Bars of one category stand side by side, those of one stack on each other. */
function barOffsets(series: readonly ChartSeries[]) {
  const places = [
    ...new Set(series.flatMap(({ type, stack, name }) => (type === 'bar' ? stack || name : []))),
  ];
  return series.map(({ stack, name, barWidth = 0, barGap = '0%' }) => {
    const distance = barWidth * (1 + Number.parseFloat(barGap) / 100);
    return (places.indexOf(stack || name) - (places.length - 1) / 2) * distance;
  });
}
