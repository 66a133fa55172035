import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import Svg, { Line } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import type { ChartOption, PlotRow, TooltipData } from './ChartOption';
import type { ChartInstance } from './ChartView';
import type { ChartLayout } from './chartLayout';
import { solidOf } from './solidOf';

interface Props {
  ref: Ref<ChartInstance>;
  option: ChartOption;
  layout: ChartLayout;
  dataSource: readonly PlotRow[];
  onTooltipChange?: (data: TooltipData | null) => void;
  touched?: SharedValue<TooltipData | null>;
  onSlide?: () => void;
}

const SIZE = 10;

/** Lies over the plot and marks the category under the finger, on the UI thread alone. */
export function ChartTouch({
  ref,
  option,
  layout,
  dataSource,
  onTooltipChange,
  touched: given,
  onSlide,
}: Props) {
  const { color } = useTessel();
  const own = useSharedValue<TooltipData | null>(null);
  const touched = given ?? own;
  const tooltip = [option.tooltip].flat()[0];
  const hasBox = tooltip?.showContent !== false;
  const [shown, setShown] = useState<TooltipData | null>(null);

  const places = useMemo(
    () =>
      dataSource.map((row, index): TooltipData => {
        const value = layout.spans[0]?.[index]?.to ?? 0;
        return { x: layout.xOf(index), y: layout.yOf(value), index, row };
      }),
    [dataSource, layout],
  );
  const { step, width } = layout;
  const height = layout.bottom - layout.top;
  const lineColor = solidOf(option.series?.[0]?.itemStyle?.color);

  const report = (data: TooltipData | null) => {
    if (hasBox) setShown(data);
    onTooltipChange?.(data);
  };
  useImperativeHandle(ref, () => ({
    dispatchAction() {
      touched.value = null;
      setShown(null);
    },
  }));

  const placeAt = (x: number) => {
    'worklet';
    const index = Math.round((x - (places[0]?.x ?? 0)) / step);
    return places[Math.min(Math.max(index, 0), places.length - 1)] ?? null;
  };
  const show = (place: TooltipData | null) => {
    'worklet';
    if (place?.index === touched.value?.index) return;
    touched.value = place;
    scheduleOnRN(report, place);
  };
  const slide = Gesture.Pan()
    .withTestId('chart-slide')
    // Upwards and downwards the finger scrolls the screen.
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onStart(() => {
      if (onSlide) scheduleOnRN(onSlide);
    })
    .onUpdate(({ x }) => show(placeAt(x)));
  const tap = Gesture.Tap()
    .withTestId('chart-tap')
    .onEnd(({ x }) => {
      const place = placeAt(x);
      show(place?.index === touched.value?.index ? null : place);
    });

  const pointer = useAnimatedStyle(() => ({
    opacity: touched.value ? 1 : 0,
    transform: [{ translateX: touched.value?.x ?? 0 }],
  }));
  const highlight = useAnimatedStyle(() => ({
    opacity: touched.value ? 1 : 0,
    transform: [
      { translateX: (touched.value?.x ?? 0) - SIZE / 2 },
      { translateY: (touched.value?.y ?? 0) - SIZE / 2 },
    ],
  }));

  return (
    <GestureDetector gesture={Gesture.Race(slide, tap)}>
      <View style={StyleSheet.absoluteFill}>
        <Animated.View style={[styles.pointer, { top: layout.top }, pointer]}>
          <Svg width={1} height={height}>
            <Line y2={height} stroke={lineColor} strokeWidth={2} strokeDasharray={[5, 5]} />
          </Svg>
        </Animated.View>
        <Animated.View
          style={[
            styles.highlight,
            { borderColor: lineColor, backgroundColor: color('surface') },
            highlight,
          ]}
        />
        {shown && (
          <View
            style={[
              styles.box,
              { backgroundColor: color('surface') },
              // Towards the middle, where there is room.
              shown.index < places.length / 2 ? { left: shown.x } : { right: width - shown.x },
            ]}
          >
            <Text typography="caption/xs">
              {tooltip?.formatter?.(shown) ?? valuesOf(option, layout, shown)}
            </Text>
          </View>
        )}
      </View>
    </GestureDetector>
  );
}

const valuesOf = ({ series = [] }: ChartOption, { labels }: ChartLayout, { index }: TooltipData) =>
  [labels[index], ...series.map(({ name, data }) => `${name}: ${data[index] ?? 0}`)].join('\n');

const styles = StyleSheet.create({
  pointer: { position: 'absolute', left: 0 },
  highlight: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 2,
  },
  box: { position: 'absolute', top: 0, padding: 8, borderRadius: 4 },
});
