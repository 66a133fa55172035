import type { ChartLayout } from '@tessel/chart';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useTexts } from '../useTexts';
import type { ChartRow, ChartSeries } from './BuildMedianPriceChartUseCase';
import { LegendMarker } from './LegendMarker';

const TOOLTIP_WIDTH = 225;
const TOOLTIP_OFFSET = 12;
const NONE = -1;

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    guide: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: 0,
      width: 1,
      backgroundColor: color('border/active/secondary'),
    },
    box: {
      position: 'absolute',
      top: -spacing('x10'),
      left: 0,
      width: TOOLTIP_WIDTH,
      gap: spacing('x2'),
      padding: spacing('x3'),
      borderWidth: 1,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius('medium'),
      backgroundColor: color('surface'),
      boxShadow: '0 4px 12px rgba(0, 0, 0, 0.12)',
      pointerEvents: 'none',
    },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2') },
    indented: { justifyContent: 'space-between', paddingLeft: spacing('x6') },
    spread: { justifyContent: 'space-between' },
  }),
);

interface Props {
  layout: ChartLayout;
  rows: ChartRow[];
  series: ChartSeries[];
  format: (value: number) => string;
}

/** Tells of the period under the finger for as long as it rests on the chart. */
export function MedianChartTooltip({ layout, rows, series, format }: Props) {
  const styles = stylesOf(useTessel());
  const [activeRow, setActiveRow] = useState(NONE);
  const x = useSharedValue(0);
  const index = useSharedValue(NONE);
  const { width, step } = layout;
  const start = layout.xOf(0);
  const last = rows.length - 1;

  const gesture = useMemo(() => {
    const follow = (finger: { x: number }) => {
      'worklet';
      x.value = finger.x;
      index.value = Math.min(Math.max(Math.round((finger.x - start) / step), 0), last);
    };
    // A finger that moves at once scrolls the page.
    return Gesture.Pan()
      .withTestId('median-chart-press')
      .activateAfterLongPress(120)
      .onStart(follow)
      .onUpdate(follow)
      .onFinalize(() => {
        index.value = NONE;
      });
  }, [x, index, start, step, last]);

  useAnimatedReaction(
    () => index.value,
    (now, before) => {
      if (now !== before) scheduleOnRN(setActiveRow, now);
    },
  );
  const guide = useAnimatedStyle(() => ({
    opacity: index.value === NONE ? 0 : 1,
    transform: [{ translateX: x.value }],
  }));
  const box = useAnimatedStyle(() => ({
    opacity: index.value === NONE ? 0 : 1,
    transform: [
      { translateX: Math.max(0, Math.min(x.value + TOOLTIP_OFFSET, width - TOOLTIP_WIDTH)) },
    ],
  }));

  const row = rows[activeRow];
  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill}>
        <Animated.View style={[styles.guide, guide]} />
        <Animated.View style={[styles.box, box]}>
          {row && (
            <>
              <Text typography="label/s">{row.month}</Text>
              {series.map((one) => {
                const group = buildGroup(row, one);
                return group && <Group key={one.key} group={group} format={format} />;
              })}
            </>
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

function Group({ group, format }: { group: TooltipGroup; format: Props['format'] }) {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  const { labelKey, place, rows } = group;
  const [only] = rows.length === 1 ? rows : [];
  return (
    <View>
      <View style={[styles.line, styles.spread]}>
        <View style={[styles.line, shrinking]}>
          <LegendMarker {...group} />
          <Text typography="body/xs" style={shrinking}>
            {t(labelKey, { label: place })}
          </Text>
        </View>
        {only && <Text typography="label/s">{format(only.value)}</Text>}
      </View>
      {!only &&
        rows.map((row) => (
          <View key={row.labelKey} style={[styles.line, styles.indented]}>
            <Text typography="body/xs" color="text/active/secondary">
              {row.labelKey && t(row.labelKey)}
            </Text>
            <Text typography="label/s">{format(row.value)}</Text>
          </View>
        ))}
    </View>
  );
}

const numberAt = (row: ChartRow, field?: string) => {
  const value = field === undefined ? undefined : row[field];
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
};

const labelKeys = {
  state: 'table.charts.tooltip.stateBenchmark',
  city: 'table.charts.tooltip.cityBenchmark',
  project: 'table.charts.tooltip.yourSearch',
};

interface TooltipGroup extends Pick<ChartSeries, 'key' | 'lineColor' | 'dotColor'> {
  /** The key of its text, which takes the name of the place. */
  labelKey: string;
  place: string;
  /** With a label where there is a range around the median. */
  rows: { labelKey?: string; value: number }[];
}

/** What one series has to say of a period, if anything. */
export function buildGroup(row: ChartRow, series: ChartSeries): TooltipGroup | undefined {
  const { key, label, lineColor, dotColor, rangeKeys } = series;
  const value = numberAt(row, key);
  if (value === undefined) return undefined;
  const [low, high] = [numberAt(row, rangeKeys?.p25), numberAt(row, rangeKeys?.p75)];
  const rows =
    low === undefined || high === undefined
      ? [{ value }]
      : [
          { labelKey: 'table.charts.tooltip.25th', value: low },
          { labelKey: 'table.charts.tooltip.median', value },
          { labelKey: 'table.charts.tooltip.75th', value: high },
        ];
  return { key, lineColor, dotColor, labelKey: labelKeys[key], place: label, rows };
}
