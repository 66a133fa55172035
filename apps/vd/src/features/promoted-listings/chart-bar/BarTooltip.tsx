import { Colors } from '@vd/base/theme/Colors';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Bar {
  middle: number;
  top: number;
  tooltip: string;
}

interface BarTooltipProps {
  bars: readonly Bar[];
  /** From one bar to the next. */
  step: number;
}

/** Lies over the bars and tells of the one under the finger. It alone is drawn again, and only at another bar. */
export function BarTooltip({ bars, step }: BarTooltipProps) {
  const [shown, setShown] = useState(-1);
  const touched = useSharedValue(-1);
  const start = (bars[0]?.middle ?? 0) - step / 2;
  const last = bars.length - 1;

  const barAt = (x: number) => {
    'worklet';
    return Math.min(Math.max(Math.floor((x - start) / step), 0), last);
  };
  const show = (index: number) => {
    'worklet';
    if (index === touched.value) return;
    touched.value = index;
    scheduleOnRN(setShown, index);
  };
  const slide = Gesture.Pan()
    .withTestId('chart-bar-slide')
    // Upwards and downwards the finger scrolls the screen.
    .activeOffsetX([-5, 5])
    .failOffsetY([-10, 10])
    .onUpdate(({ x }) => show(barAt(x)));
  const tap = Gesture.Tap().onEnd(({ x }) => {
    const index = barAt(x);
    show(index === touched.value ? -1 : index);
  });

  const bar = bars[shown];
  return (
    <GestureDetector gesture={Gesture.Race(slide, tap)}>
      <View
        accessible
        role="img"
        aria-label={bars.flatMap(({ tooltip }) => tooltip || []).join(', ')}
        style={StyleSheet.absoluteFill}
      >
        {!!bar?.tooltip && (
          <View style={[styles.place, { left: bar.middle, top: Math.max(bar.top - HEIGHT, 0) }]}>
            <Text type="captionTinyDark" style={styles.tooltip}>
              {bar.tooltip}
            </Text>
          </View>
        )}
      </View>
    </GestureDetector>
  );
}

// Room for a date and a number below it.
const WIDTH = 72;
const HEIGHT = 40;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    width: WIDTH,
    marginLeft: -WIDTH / 2,
    alignItems: 'center',
  },
  tooltip: {
    padding: 4,
    borderRadius: 4,
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.mineShaft,
  },
});
