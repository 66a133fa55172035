import { Poppins_300Light } from '@expo-google-fonts/poppins/300Light';
import { withStaticProperties } from '@tessel/theme';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useFonts } from 'expo-font';
import { Fragment, memo, useState } from 'react';
import { View } from 'react-native';
import Svg, { Path, Text } from 'react-native-svg';
import { BarTooltip } from './BarTooltip';
import {
  crossAxisTickFormate,
  type DayPoint,
  dependentAxisTickFormate,
  formattingCrossAxisTick,
  getDependentAxisTicks,
} from './chartData';
import { LegendChart, type LegendEntry, LegendSymbol } from './LegendChart';
import { NoData } from './NoData';

export interface Datum {
  datum: DayPoint;
}

export interface ChartBarProps {
  /** Records of which `x` and `y` name the time and the value. */
  data: readonly Readonly<Record<string, number | null>>[];
  x: string;
  y: string;
  isEmpty?: boolean;
  thresholdValue?: number;
  legendChart?: readonly LegendEntry[];
  notDataText?: string;
  crossAxisTickFormateValue?: (time: number) => string | null;
  barRadius?: number;
  labelTooltip?: (bar: Datum) => string;
  fillBarColor?: (bar: Datum) => string;
}

const HEIGHT = 200;
const WIDEST_BAR = 30;
const plot = { top: 12, right: 8, bottom: HEIGHT - 24, left: 36 };

const valueText = ({ datum }: Datum) => (datum.value ? String(datum.value) : '');

function ChartBarView({
  data,
  x,
  y,
  isEmpty = false,
  thresholdValue,
  legendChart,
  notDataText,
  crossAxisTickFormateValue = crossAxisTickFormate,
  barRadius = 0,
  labelTooltip = valueText,
  fillBarColor = () => Colors.aquaIsland,
}: ChartBarProps) {
  useFonts({ 'Poppins-Light': Poppins_300Light });
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  if (isEmpty) return <NoData text={notDataText} />;

  const points = data.flatMap(({ [x]: dateTime, [y]: value }) =>
    typeof dateTime === 'number' && typeof value === 'number' ? [{ dateTime, value }] : [],
  );
  const ticks = getDependentAxisTicks(
    Math.max(thresholdValue ?? 0, ...points.map(({ value }) => value)),
  );
  const heightOf = (value: number) =>
    plot.bottom - (value / Math.max(...ticks)) * (plot.bottom - plot.top);

  const right = width - plot.right;
  const step = (right - plot.left) / points.length;
  const barWidth = Math.min(step * 0.7, WIDEST_BAR);
  const bars = points.map((datum, index) => ({
    datum,
    middle: plot.left + step * (index + 0.5),
    top: heightOf(datum.value),
    tooltip: labelTooltip({ datum }),
  }));
  const tickText = { fontFamily: 'Poppins-Light', fontSize: 10, fill: colors.textPrimary };
  const writtenDays = formattingCrossAxisTick(points);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Svg width={width} height={HEIGHT}>
        {ticks.map((value) => (
          <Fragment key={value}>
            <Path d={`M${plot.left} ${heightOf(value)}H${right}`} stroke={colors.border} />
            <Text {...tickText} x={plot.left - 6} y={heightOf(value) + 4} textAnchor="end">
              {dependentAxisTickFormate(value)}
            </Text>
          </Fragment>
        ))}
        {bars.map(({ datum, middle, top }) => (
          <Fragment key={datum.dateTime}>
            <Path
              d={barPath(middle - barWidth / 2, top, barWidth, barRadius)}
              fill={fillBarColor({ datum })}
            />
            {writtenDays.includes(datum.dateTime) && (
              <Text {...tickText} x={middle} y={HEIGHT - 8} textAnchor="middle">
                {crossAxisTickFormateValue(datum.dateTime)}
              </Text>
            )}
          </Fragment>
        ))}
        {thresholdValue !== undefined && (
          <Path
            d={`M${plot.left} ${heightOf(thresholdValue)}H${right}`}
            stroke={Colors.cinnabar}
            strokeWidth={2}
          />
        )}
      </Svg>
      <BarTooltip bars={bars} step={step} />
      <LegendChart data={legendChart} />
    </View>
  );
}

/** A bar that stands on the axis, its upper corners rounded. */
function barPath(left: number, top: number, width: number, wantedRadius: number) {
  const radius = Math.min(wantedRadius, width / 2, plot.bottom - top);
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`;
  return [
    `M${left} ${plot.bottom}`,
    `V${top + radius}`,
    corner(1, -1),
    `H${left + width - radius}`,
    corner(1, 1),
    `V${plot.bottom}Z`,
  ].join('');
}

/** A value for each day as a bar, with a line to measure them by. */
export const ChartBar = withStaticProperties(memo(ChartBarView), { symbol: LegendSymbol });
