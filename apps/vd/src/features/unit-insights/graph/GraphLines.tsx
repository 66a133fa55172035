/*
 * Draws the graph as one SVG: the label, then the grid with its values, the month names, and last
 * a line with dots for each category, so that the lines lie over the grid. It computes no scale
 * itself; `layout` turns values and month indexes into positions, and whoever draws over the graph
 * has to use the same layout.
 */
import { formatNumber } from '@core/i18n/format';
import { useTessel } from '@tessel/theme';
import { Fragment } from 'react';
import Svg, { Circle, Line, Path, Text } from 'react-native-svg';
import type { GraphMonth } from '../store/records';
import type { GraphLayout } from './graphLayout';
import type { ChartCategory } from './measures';

interface GraphLinesProps {
  /**
   * The names of the months serve as React keys, so no two labelled months may share one.
   */
  months: readonly GraphMonth[];
  categories: readonly ChartCategory[];
  layout: GraphLayout;
  /** What is measured. */
  label: string;
}

/** A line for each size, on a grid of months and values. */
export function GraphLines({ months, categories, layout, label }: GraphLinesProps) {
  const { color, typography } = useTessel();
  const { width, height, left, right, bottom, ticks, xOf, yOf, monthEvery } = layout;
  // SVG places text by its baseline: at size 10 a `y` of 10 keeps the label inside the top edge,
  // and the 3 added to a tick centres its number on the line.
  const text = {
    fontFamily: typography('caption/xs').fontFamily,
    fontSize: 10,
    fill: color('text/inactive/primary'),
  };
  return (
    <Svg width={width} height={height}>
      <Text {...text} x={0} y={10}>
        {label}
      </Text>
      {ticks.map((tick) => (
        <Fragment key={tick}>
          <Line
            x1={left}
            x2={right}
            y1={yOf(tick)}
            y2={yOf(tick)}
            stroke={color('border/active/secondary')}
            strokeWidth={0.5}
          />
          <Text {...text} x={left - 6} y={yOf(tick) + 3} textAnchor="end">
            {formatNumber(tick)}
          </Text>
        </Fragment>
      ))}
      {months.map(
        ({ monthNames }, index) =>
          index % monthEvery === 0 && (
            <Text key={monthNames} {...text} x={xOf(index)} y={bottom + 16} textAnchor="middle">
              {monthNames}
            </Text>
          ),
      )}
      {categories.map(({ key, color: stroke }) => {
        // Months without a value above 0 are left out, and a missing one becomes NaN, which fails
        // the test too. Values 5, 0, 7 give points at months 0 and 2, joined straight across the
        // gap.
        const points = months.flatMap((month, index) =>
          Number(month[key]) > 0 ? { x: xOf(index), y: yOf(Number(month[key])) } : [],
        );
        // Two points make a path such as M10 20L30 15; a single point draws no line, and only its
        // dot is seen.
        return (
          <Fragment key={key}>
            <Path
              d={`M${points.map(({ x, y }) => `${x} ${y}`).join('L')}`}
              stroke={stroke}
              strokeWidth={1.5}
              fill="none"
            />
            {points.map(({ x, y }) => (
              <Circle key={x} cx={x} cy={y} r={4} fill={stroke} />
            ))}
          </Fragment>
        );
      })}
    </Svg>
  );
}
