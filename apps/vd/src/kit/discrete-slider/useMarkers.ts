/*
 * Keeps a position and a value for each marker as shared values and changes them in move, which
 * drags and taps both go through. A position may change without a new value; only when the value
 * changes does move call tell, which sends the values and positions of the markers in use to the
 * script. Steps asked for through stepBy take another way: they go to the owner as a new list and
 * touch no shared value here.
 */
import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import type { SliderEvent, SliderProps } from './defaultProps';
import { toPosition, toValue } from './sliderGeometry';
import { useMarker } from './useMarker';

/** The one or two markers of a slider, moved on the UI thread. The script hears of new values alone. */
export function useMarkers(slider: SliderProps) {
  const { values, min, max, step, sliderLength, allowOverlap } = slider;
  const track = { min, max, step, sliderLength };
  const [held, setHeld] = useState<number>();
  const one = useMarker(values[0] ?? min, held === 0, track, slider);
  // Made even when there is one value, since hooks may not be conditional. It then rests at max
  // and is left out of markers.
  const two = useMarker(values[1] ?? max, held === 1, track, slider);
  const hasTwo = values.length > 1;
  const markers = hasTwo ? [one, two] : [one];

  const report = (event: SliderEvent, newValues: number[], positions: number[]) => {
    slider[event](newValues);
    slider.onMarkersPosition(positions);
  };
  // Reads the shared values on the UI thread at the moment of the event, then hands plain numbers
  // to report.
  const tell = (event: SliderEvent) => {
    'worklet';
    scheduleOnRN(
      report,
      event,
      markers.map(({ value }) => value.value),
      markers.map(({ position }) => position.value),
    );
  };

  const isBounded = hasTwo && !allowOverlap;
  // The larger of the two distances wins. The one in steps is first made a value counted from min,
  // as toPosition expects: with min 10, a step of 5 and 2 steps apart, that is 20.
  const room = Math.max(
    slider.minMarkerOverlapDistance,
    toPosition(min + slider.minMarkerOverlapStepDistance * step, track),
  );
  const move = (index: number, wanted: number) => {
    'worklet';
    const { position, value } = index === 0 ? one : two;
    const from = isBounded && index === 1 ? one.position.value + room : 0;
    const to = isBounded && index === 0 ? two.position.value - room : sliderLength;
    // With a room of 20 and the second marker at 120, the first one stops at 100 even if the
    // finger goes to 150.
    position.value = Math.min(Math.max(wanted, from), to);

    const reached = toValue(position.value, track);
    if (reached === value.value) return;
    // Must be set before tell, which reads it back.
    value.value = reached;
    tell('onValuesChange');
  };

  const isEnabled = (index: number) => (index === 0 ? slider.enabledOne : slider.enabledTwo);
  const movable = markers.flatMap((_, index) => (isEnabled(index) ? [index] : []));
  // At the value that it has already, a marker hears of nothing that would bring it back to its step.
  const settles = slider.snapped || slider.smoothSnapped;
  const tap = Gesture.Tap()
    .enabled(slider.enableSliderClick && movable.length > 0)
    .withTestId(`${slider.testID}-track`)
    .onEnd(({ x }) => {
      const distance = (index: number) => Math.abs((markers[index]?.position.value ?? 0) - x);
      // The nearer marker that may move is taken, and the first on a tie: with markers at 40 and
      // 160, a tap at 100 moves the first. If one alone may move, it is compared with itself.
      const [first = 0, second = first] = movable;
      move(
        distance(second) < distance(first) ? second : first,
        settles ? toPosition(toValue(x, track), track) : x,
      );
      // Told even when the tap reached no new value, unlike the change that move reports.
      tell('onValuesChangeFinish');
    });

  // The toggle callback is called both when the marker is taken and when it is let go.
  const hold = (index: number, isHeld: boolean) => {
    setHeld(isHeld ? index : undefined);
    (index === 0 ? slider.onToggleOne : slider.onToggleTwo)?.();
  };

  // Counts from the values in the props and stays within the ends: 8 plus a step of 4 becomes 10
  // if max is 10.
  const stepBy = (index: number, direction: 1 | -1) => {
    if (!isEnabled(index)) return;
    slider.onValuesChangeFinish(
      values.map((value, other) =>
        other === index ? Math.min(Math.max(value + direction * step, min), max) : value,
      ),
    );
  };

  return {
    one,
    two: hasTwo ? two : undefined,
    markers,
    held,
    hold,
    stepBy,
    isEnabled,
    move,
    tell,
    tap,
  };
}
