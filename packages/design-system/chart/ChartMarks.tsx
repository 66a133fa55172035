import { useId } from 'react';
import { withSpring, withTiming } from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import type { ChartSeries, Fill } from './ChartOption';
import type { ChartLayout } from './chartLayout';
import { type Mark, MovingPath } from './MovingPath';
import { smoothPath, straightPath } from './smoothPath';

const growBars = (end: number) => withTiming(end, { duration: 300 });
const moveLine = (end: number) => withSpring(end, { duration: 750, dampingRatio: 1 });

interface Props {
  series: ChartSeries;
  /** Its place among all series. */
  index: number;
  layout: ChartLayout;
  /** How far its bars stand beside the middle of a category. */
  offset: number;
}

/** One series: its bars, or its line with the area beneath it and the points on it. */
export function ChartMarks({ series, index, layout, offset }: Props) {
  const id = useId(); // a browser finds no gradient that stands on a hidden screen
  const { spans, step, xOf, yOf, bottom } = layout;
  const points = (spans[index] ?? []).flatMap((span, place) =>
    span ? { x: xOf(place), y: yOf(span.to), base: yOf(span.from) } : [],
  );
  const color = paintOf(series.itemStyle?.color, id);

  if (series.type === 'bar') {
    const { itemStyle } = series;
    const barWidth = Math.min(series.barWidth ?? 0, step);
    const radius = itemStyle?.borderRadius?.[0] ?? 0;
    const drawBars = (bars: readonly Mark[]) => {
      'worklet';
      return bars.map(({ x, y, base }) => barPath(x + offset, y, base, barWidth, radius)).join('');
    };
    return (
      <>
        <Gradient id={id} fill={itemStyle?.color} />
        <MovingPath marks={points} draw={drawBars} move={growBars} fill={color} />
      </>
    );
  }

  const { lineStyle, areaStyle, smooth, symbol, symbolSize = 0 } = series;
  const drawLine = (marks: readonly Mark[]) => {
    'worklet';
    return smooth ? smoothPath(marks) : straightPath(marks);
  };
  const drawArea = (marks: readonly Mark[]) => {
    'worklet';
    return `${drawLine(marks)}V${bottom}H${marks[0]?.x}Z`;
  };
  const areaId = `${id}-area`;
  return (
    <>
      <Gradient id={areaId} fill={areaStyle?.color} />
      {!!areaStyle?.opacity && points.length > 0 && (
        <MovingPath
          marks={points}
          draw={drawArea}
          move={moveLine}
          fill={paintOf(areaStyle.color, areaId)}
          fillOpacity={areaStyle.opacity}
        />
      )}
      {!!lineStyle?.width && (
        <MovingPath
          marks={points}
          draw={drawLine}
          move={moveLine}
          fill="none"
          stroke={paintOf(lineStyle.color, id)}
          strokeWidth={lineStyle.width}
          strokeLinejoin="round"
        />
      )}
      {symbol === 'circle' &&
        points.map(({ x, y }) => <Circle key={x} cx={x} cy={y} r={symbolSize / 2} fill={color} />)}
    </>
  );
}

const paintOf = (fill: Fill | undefined, id: string) =>
  typeof fill === 'object' ? `url(#${id})` : fill;

function Gradient({ id, fill }: { id: string; fill?: Fill }) {
  if (typeof fill !== 'object') return null;
  return (
    <Defs>
      <LinearGradient id={id} x1={fill.x} y1={fill.y} x2={fill.x2} y2={fill.y2}>
        {fill.colorStops.map(({ offset, color }) => (
          <Stop key={offset} offset={offset} stopColor={color} />
        ))}
      </LinearGradient>
    </Defs>
  );
}

/** Stands on its base, its upper corners rounded. */
function barPath(middle: number, top: number, base: number, width: number, wanted: number) {
  'worklet';
  if (top >= base) return '';
  const [left, right] = [middle - width / 2, middle + width / 2];
  const radius = Math.min(wanted, width / 2, base - top);
  return [
    `M${left} ${base}V${top + radius}Q${left} ${top} ${left + radius} ${top}`,
    `H${right - radius}Q${right} ${top} ${right} ${top + radius}V${base}Z`,
  ].join('');
}
