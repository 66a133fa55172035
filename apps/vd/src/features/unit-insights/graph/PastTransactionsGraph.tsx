/*
 * Draws the graph of past transactions and lets a finger pick a month on it. The gesture writes
 * the finger's place into shared values, which move the vertical line and the popover without a
 * React render. Only when the month changes does its index cross over to React state, from which
 * the popover's text and the crossings on the lines are worked out. Both the drawing and the
 * gesture use one layout, so the picked month is the one under the finger.
 */
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatPrice } from '@vd/base/utilities/numbers';
import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ChartType, IntentType } from '../store/chartCodes';
import type { GraphMonth } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { GraphLines } from './GraphLines';
import { layOutGraph } from './graphLayout';
import { graphWindow } from './graphWindow';
import {
  type ChartCategory,
  calculateTotalTransactionCount,
  generateChartCategories,
  getChartTypeLabel,
} from './measures';
import { VerticalLine } from './VerticalLine';

/**
 * Worked out once, when the module loads, and used both for the layout and for the view that takes
 * the touches.
 */
const size = { width: 0.9 * graphWindow.width, height: 0.3 * graphWindow.height };
/**
 * No month has this index, so looking it up gives undefined.
 */
const none = -1;

/** How a measure went from month to month, with what the finger points to. */
export const PastTransactionsGraph = observer(() => {
  const { graphData: months, chartType, intentType } = useUnitInsightsData();
  // The React copy of `index`, for what has to be rendered anew.
  const [pressed, setPressed] = useState(none);
  // Holds the place of the picked month, not the raw place of the finger.
  const x = useSharedValue(0);
  const index = useSharedValue(none);
  const isActive = useSharedValue(false);

  const categories = generateChartCategories(chartType, months);
  const layout = layOutGraph(size, months, categories, chartType, intentType);
  const { left, step, yOf, bottom } = layout;
  // With no months this is -1, the same as `none`.
  const last = months.length - 1;

  // The callbacks keep the `left`, `step` and `last` they were made with, so the gesture is
  // rebuilt when one of these changes. They are plain numbers: a new layout object with equal
  // numbers leaves the gesture as it is.
  const press = useMemo(() => {
    const follow = (position: number) => {
      'worklet';
      // Snaps to the nearest month and holds the ends. With `left` 40 and `step` 30 a touch at 118
      // gives 2.6, so month 3, and `x` becomes 130. The minimum stands outside, so that without
      // months the index stays at -1 and does not rise to 0.
      index.value = Math.min(Math.max(Math.round((position - left) / step), 0), last);
      x.value = left + index.value * step;
    };
    return (
      Gesture.Pan()
        .withTestId('past-transactions-graph')
        // Upwards and downwards the finger scrolls the page.
        .activeOffsetX([-5, 5])
        .failOffsetY([-10, 10])
        .onBegin((event) => {
          // Placed before it is shown, or the line would first appear where the last touch left
          // it. This runs at touch down, before the pan is recognised, so a tap shows the month as
          // well.
          follow(event.x);
          isActive.value = true;
        })
        .onUpdate((event) => follow(event.x))
        .onFinalize(() => {
          // Finalizing also follows a pan that failed or was cancelled, so nothing stays visible
          // when the touch turns into a scroll. `index` is kept, and the popover fades with its
          // text intact.
          isActive.value = false;
        })
    );
  }, [index, isActive, x, left, step, last]);

  useAnimatedReaction(
    () => index.value,
    (now, before) => {
      // React state may only be set on the React Native thread, while this reaction runs on the UI
      // thread. The comparison spares a render for each small move within one month.
      if (now !== before) scheduleOnRN(setPressed, now);
    },
  );

  // Undefined before the first touch, and also when a new, shorter list no longer reaches the
  // index.
  const month = months[pressed];
  const crossings =
    chartType === ChartType.TransactionCount
      ? []
      : categories.flatMap(({ key, color }) => {
          // Follows the rule of GraphLines: a missing value becomes NaN and, like 0, gets no
          // crossing, just as it has no dot.
          const value = Number(month?.[key]);
          return value > 0 ? { key, color, y: yOf(value) } : [];
        });

  return (
    <View>
      <View style={styles.aboveGraph}>
        <Legend />
        <Popover
          x={x}
          isActive={isActive}
          month={month}
          categories={categories}
          chartType={chartType}
          intentType={intentType}
        />
      </View>
      <GestureDetector gesture={press}>
        <View style={size}>
          <GraphLines
            months={months}
            categories={categories}
            layout={layout}
            label={getChartTypeLabel(chartType)}
          />
          <VerticalLine x={x} isActive={isActive} height={bottom} crossings={crossings} />
        </View>
      </GestureDetector>
    </View>
  );
});
PastTransactionsGraph.displayName = 'PastTransactionsGraph';

/**
 * The minimum height keeps room for the popover, which is positioned absolutely and adds no height
 * itself; the zIndex draws it over the graph where the two overlap.
 */
const styles = StyleSheet.create({
  aboveGraph: { minHeight: 0.12 * graphWindow.height, zIndex: 1 },
});

interface PopoverProps {
  /** Of the finger. */
  x: SharedValue<number>;
  /**
   * True from touch down until the gesture ends; it drives opacity alone, so the popover stays
   * mounted.
   */
  isActive: SharedValue<boolean>;
  /** The month under the finger. */
  month?: GraphMonth;
  categories: readonly ChartCategory[];
  chartType: ChartType;
  intentType: IntentType;
}

const { width } = graphWindow;

/**
 * Gives the text for one category in the popover: a count as it is, a price through `formatPrice`,
 * with PSF after it only for the median PSF of sales.
 */
function valueText(value: number, chartType: ChartType, intentType: IntentType) {
  // Written as a negation so that NaN, too, ends here; `value <= 0` would let it through.
  if (!(value > 0)) return '0';
  if (chartType === ChartType.TransactionCount) return String(value);
  const isPsf = chartType === ChartType.MedianPsf && intentType === IntentType.Sale;
  return `${formatPrice(value)}${isPsf ? ' PSF' : ''}`;
}

/** Tells of the month under the finger. */
function Popover({ x, isActive, month, categories, chartType, intentType }: PopoverProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  // Runs on the UI thread and follows `x` without a render. In a window 400 wide an `x` of 300
  // shifts the popover by 300 - 180 = 120, while 130 would give -50 and is held at 0.
  const place = useAnimatedStyle(() => ({
    opacity: isActive.value ? 1 : 0,
    transform: [{ translateX: Math.min(Math.max(x.value - 0.45 * width, 0), 0.55 * width) }],
  }));
  return (
    // Without a finger on the graph it says nothing; the table has the same for everyone.
    <Animated.View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[popoverStyles.place, place]}
    >
      <Surface
        backgroundColor="surface"
        borderWidth={2}
        borderColor="border/active/primary"
        borderRadius="medium"
        style={{ padding: spacing('x2') }}
      >
        <Text typography="label/xs">{month?.monthNames ?? '0'}</Text>
        {chartType === ChartType.TransactionCount && (
          <View style={[popoverStyles.row, { gap: spacing('x1') }]}>
            <Text typography="caption/xs" style={popoverStyles.label}>
              {formatMessage({ id: 'edit_listing.ad_credit_summary.total' })}
            </Text>
            <Text typography="caption/xs">{calculateTotalTransactionCount(month)}</Text>
          </View>
        )}
        {categories.map(({ key, label, color }) => (
          <View key={key} style={[popoverStyles.row, { gap: spacing('x1') }]}>
            <View
              style={[
                popoverStyles.dot,
                { width: spacing('x2'), height: spacing('x2'), backgroundColor: color },
              ]}
            />
            <Text typography="caption/xs" style={popoverStyles.label}>
              {label}
            </Text>
            <Text typography="caption/xs">
              {valueText(Number(month?.[key] ?? 0), chartType, intentType)}
            </Text>
          </View>
        ))}
      </Surface>
    </Animated.View>
  );
}

/**
 * Anchored at the bottom, the popover grows upwards as categories are added. It takes no touches,
 * so it cannot get in the way of the finger.
 */
const popoverStyles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, width: 0.5 * width, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  dot: { borderRadius: 4 },
});

/** Names the sizes by the colours of their lines. */
const Legend = observer(() => {
  // The same chart type and months as in the graph go into `generateChartCategories`, which keeps
  // names and colours in step with the lines.
  const { graphData, chartType } = useUnitInsightsData();
  const { spacing } = useTessel();
  // The row around it keeps its minimum height, so the graph below does not move up by more than
  // that allows.
  if (graphData.length === 0) return null;
  return (
    <View style={[legendStyles.legend, { columnGap: spacing('x4'), rowGap: spacing('x1') }]}>
      {generateChartCategories(chartType, graphData).map(({ key, label, color }) => (
        <View key={key} style={[legendStyles.entry, { gap: spacing('x2') }]}>
          <Surface
            borderRadius="small"
            style={{ width: spacing('x6'), height: 5, backgroundColor: color }}
          />
          <Text typography="caption/s" color="text/active/secondary">
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
});
Legend.displayName = 'Legend';

const legendStyles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { flexDirection: 'row', alignItems: 'center' },
});
