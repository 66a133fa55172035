import { useTessel } from '@tessel/theme';
import { Fragment } from 'react';
import { Path, Text, TSpan } from 'react-native-svg';
import type { ChartOption } from './ChartOption';
import type { ChartLayout } from './chartLayout';
import { solidOf } from './solidOf';

interface Props {
  option: ChartOption;
  layout: ChartLayout;
  width: number;
  height: number;
}

/** The lines behind the series, and what is written around them. */
export function ChartAxes({ option, layout, width, height }: Props) {
  const { xAxis = {}, yAxis = {}, legend, series = [] } = option;
  const { left, right, top, bottom, ticks, labels, labelEvery, xOf, yOf } = layout;
  const { fontFamily } = useTessel().typography('caption/xs');
  const text = { fontFamily, fontSize: 11 };
  const writeLabel = xAxis.axisLabel?.formatter ?? String;

  return (
    <>
      {yAxis.show !== false &&
        ticks.map(({ value, text: tick }) => (
          <Fragment key={value}>
            {yAxis.splitLine?.show !== false && (
              <Path
                d={`M${left} ${yOf(value)}H${right}`}
                stroke={yAxis.splitLine?.lineStyle?.color}
              />
            )}
            <Text
              {...text}
              x={left - 8}
              y={yOf(value) + 4}
              textAnchor="end"
              fill={yAxis.axisLabel?.color}
            >
              {tick}
            </Text>
          </Fragment>
        ))}
      {yAxis.name && (
        <Text
          {...text}
          x={12}
          y={(top + bottom) / 2}
          textAnchor="middle"
          rotation={-(yAxis.nameRotate ?? 0)}
          origin={`12, ${(top + bottom) / 2}`}
          fill={yAxis.axisLabel?.color}
        >
          {yAxis.name}
        </Text>
      )}
      {xAxis.show !== false && (
        <>
          <Path d={`M${left} ${bottom}H${right}`} stroke={xAxis.axisLine?.lineStyle?.color} />
          {labels.map(
            (label, index) =>
              index % labelEvery === 0 && (
                <Text
                  key={xOf(index)}
                  {...text}
                  x={xOf(index)}
                  y={bottom + 8 + (xAxis.offset ?? 0)}
                  textAnchor="middle"
                  fill={xAxis.axisLabel?.color}
                >
                  {writeLabel(label)}
                </Text>
              ),
          )}
        </>
      )}
      {xAxis.name && (
        <Text
          {...text}
          x={(left + right) / 2}
          y={height - 8}
          textAnchor="middle"
          fill={xAxis.nameTextStyle?.color}
        >
          {xAxis.name}
        </Text>
      )}
      {legend && (
        <Text
          {...text}
          x={width / 2}
          y={12 + (legend.top ?? 0)}
          textAnchor="middle"
          fill={xAxis.axisLabel?.color}
        >
          {series.map(({ name, itemStyle }) => (
            <Fragment key={name}>
              <TSpan fill={solidOf(itemStyle?.color)}>{'  ● '}</TSpan>
              <TSpan>{name}</TSpan>
            </Fragment>
          ))}
        </Text>
      )}
    </>
  );
}
