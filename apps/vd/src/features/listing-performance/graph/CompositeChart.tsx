import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import type { ChartPoint } from '@vd/domain/listing/performance/chartDataOf';
import { lpiDateFormatType } from '@vd/domain/listing/performance/performanceCodes';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, {
  Circle,
  Defs,
  LinearGradient,
  Path,
  Rect,
  Stop,
  Text as SvgText,
} from 'react-native-svg';
import { chartColors, priceColor } from './graphLook';
import { PressedDay } from './PressedDay';
import { useProductMarks } from './useProductMarks';

/** Beside and beneath what is drawn, for the figures. */
const margin = { right: 8, bottom: 20 };
/** Of a figure, at the most. */
const digitWidth = 6.5;
const priceRadius = 4;
const fadeLength = 200;

/** The selected count from day to day, with the days of paid products and of other prices. */
export const CompositeChart = observer(() => {
  const { chartData, data, priceUpdateDates } = useStore().listingPerformanceInsightsService;
  const { color } = useTessel();
  const { fontFamily } = useTheme().text.caption;
  const { formatMessage, locale } = useLocalize();
  const window = useWindowDimensions();
  const marks = useProductMarks();
  const [pressed, press] = useState<number>();
  const id = useId();

  const width = 0.9 * window.width;
  const height = 0.3 * window.height;
  const { lineChartData: days, maxYValue } = chartData;
  if (days.length === 0) {
    return (
      <View style={[styles.empty, { width, height }]}>
        <Text typography="caption/xs" color="text/inactive/primary" style={styles.emptyText}>
          {formatMessage({ id: 'listing_performance.no_data' })}
        </Text>
      </View>
    );
  }

  const base = height - margin.bottom;
  const left = 6 + digitWidth * Math.max(4, `${maxYValue}`.length);
  const step = (width - left - margin.right) / days.length;
  const y = (value: number) => base * (1 - value / (maxYValue || 1));
  const xOf = (index: number) => left + (index + 0.5) * step;
  const points = days.map((day, index): [number, number] => [xOf(index), y(day.y)]);
  const path = points.map((point) => point.join(' ')).join('L');
  const paint = color(chartColors[data.selectedCard]);
  const label = (day?: ChartPoint) =>
    formatISODateForCurrentLocale(day?.x, lpiDateFormatType, locale);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const index = Math.floor((nativeEvent.locationX - left) / step);
    press(Math.min(Math.max(index, 0), days.length - 1));
  };
  const [day, point] = pressed === undefined ? [] : [days[pressed], points[pressed]];

  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={() => press(undefined)}
      onResponderTerminate={() => press(undefined)}
      style={{ width, height }}
    >
      <Svg width={width} height={height} style={styles.drawing}>
        <Defs>
          {marks.map((mark) => (
            <LinearGradient
              key={mark.label}
              id={`${id}${mark.label}`}
              gradientUnits="userSpaceOnUse"
              x1={0}
              y1={0}
              x2={0}
              y2={fadeLength}
            >
              <Stop offset={0} stopColor={color(mark.color)} />
              <Stop offset={1} stopColor="white" stopOpacity={0.4} />
            </LinearGradient>
          ))}
        </Defs>
        {[...new Set([0, maxYValue / 2, maxYValue])].map((tick) => (
          <SvgText
            key={tick}
            x={left - 6}
            y={Math.max(10, y(tick) + 3)}
            fontFamily={fontFamily}
            fontSize={10}
            textAnchor="end"
            fill={color('text/inactive/primary')}
          >
            {tick}
          </SvgText>
        ))}
        <Path
          d={`M${xOf(0)} ${base}L${path}L${points.at(-1)?.[0]} ${base}z`}
          fill={paint}
          fillOpacity={0.3}
        />
        <Path d={`M${path}`} stroke={paint} strokeWidth={3} fill="none" />
        {[...marks].reverse().flatMap((mark) =>
          days.map((one, index) => {
            const barWidth = mark.isWide ? step : 2;
            return (
              mark.runs(one) && (
                <Rect
                  key={`${mark.label} ${one.x}`}
                  x={xOf(index) - barWidth / 2}
                  width={barWidth}
                  height={base}
                  fill={`url(#${id}${mark.label})`}
                  fillOpacity={mark.isStrong ? 1 : 0.4}
                />
              )
            );
          }),
        )}
        {days.length === 1 && (
          <Rect
            x={xOf(0) - 5}
            y={points[0]?.[1]}
            width={10}
            height={base - (points[0]?.[1] ?? base)}
            fill={paint}
            fillOpacity={0.3}
          />
        )}
        {days.map(
          (one, index) =>
            priceUpdateDates.includes(one.x) && (
              <Circle
                key={`scatter-${one.x}`}
                cx={points[index]?.[0]}
                cy={points[index]?.[1]}
                r={priceRadius}
                fill={color(priceColor)}
              />
            ),
        )}
        {[0, days.length - 1].map((index) => (
          <SvgText
            key={index ? 'last' : 'first'}
            x={index ? width - margin.right : left}
            y={height - 4}
            fontFamily={fontFamily}
            fontSize={10}
            textAnchor={index ? 'end' : 'start'}
            fill={color('text/inactive/primary')}
          >
            {label(days[index])}
          </SvgText>
        ))}
      </Svg>
      {day && point && (
        <PressedDay
          x={point[0]}
          y={point[1]}
          width={width}
          color={paint}
          containerHeight={height}
          title={label(day)}
          lines={[
            `${formatMessage({ id: `listing_performance.${data.selectedCard}` })}: ${day.y.toLocaleString()}`,
            ...marks
              .filter(({ runs }) => runs(day))
              .map((mark) => formatMessage({ id: `graph_legend.${mark.label}` })),
            ...(priceUpdateDates.includes(day.x)
              ? [formatMessage({ id: 'graph_legend.price' })]
              : []),
          ]}
        />
      )}
    </View>
  );
});
CompositeChart.displayName = 'CompositeChart';

const styles = StyleSheet.create({
  // The finger is followed by the box, whose places do not depend on what is drawn under it.
  drawing: { pointerEvents: 'none' },
  empty: { alignItems: 'center', justifyContent: 'center' },
  emptyText: { maxWidth: 300, textAlign: 'center' },
});
