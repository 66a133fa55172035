import { observer } from 'mobx-react-lite';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ChartType } from '../store/chartCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { GraphLines } from './GraphLines';
import { layOutGraph } from './graphLayout';
import { graphWindow } from './graphWindow';
import { Legend } from './Legend';
import { generateChartCategories, getChartTypeLabel } from './measures';
import { Popover } from './Popover';
import { VerticalLine } from './VerticalLine';

const size = { width: 0.9 * graphWindow.width, height: 0.3 * graphWindow.height };
const none = -1;

/** How a measure went from month to month, with what the finger points to. */
export const PastTransactionsGraph = observer(() => {
  const { graphData: months, chartType, intentType } = useUnitInsightsData();
  const [pressed, setPressed] = useState(none);
  const x = useSharedValue(0);
  const index = useSharedValue(none);
  const isActive = useSharedValue(false);

  const categories = generateChartCategories(chartType, months);
  const layout = layOutGraph(size, months, categories, chartType, intentType);
  const { left, step, yOf, bottom } = layout;
  const last = months.length - 1;

  const press = useMemo(() => {
    const follow = (position: number) => {
      'worklet';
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
          follow(event.x);
          isActive.value = true;
        })
        .onUpdate((event) => follow(event.x))
        .onFinalize(() => {
          isActive.value = false;
        })
    );
  }, [index, isActive, x, left, step, last]);

  useAnimatedReaction(
    () => index.value,
    (now, before) => {
      if (now !== before) scheduleOnRN(setPressed, now);
    },
  );

  const month = months[pressed];
  const crossings =
    chartType === ChartType.TransactionCount
      ? []
      : categories.flatMap(({ key, color }) => {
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

const styles = StyleSheet.create({
  aboveGraph: { minHeight: 0.12 * graphWindow.height, zIndex: 1 },
});
