/*
 * Copies the markers' values from the UI thread into state of its own and hands them to the label
 * component. Positions are passed on as shared values, so the label can follow a drag without a
 * new render.
 */
import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SliderProps } from './defaultProps';
import type { Marker } from './useMarker';

interface FollowingLabelProps {
  Label: SliderProps['customLabel'];
  values: SliderProps['values'];
  one: Marker;
  two?: Marker;
  held?: number;
}

/** Draws the label again when a marker reaches another value, and nothing else of the slider. */
export function FollowingLabel({ Label, values, one, two, held }: FollowingLabelProps) {
  const oneValue = useLatest(one.value, values[0]);
  // Hooks must run in the same order on each render, so without a second marker the first is
  // watched twice and the copy is dropped below.
  const twoValue = useLatest((two ?? one).value, values[1]);
  return (
    <Label
      oneMarkerValue={oneValue}
      oneMarkerLeftPosition={one.position}
      oneMarkerPressed={held === 0}
      twoMarkerValue={two && twoValue}
      twoMarkerLeftPosition={two?.position}
      twoMarkerPressed={held === 1}
    />
  );
}

/**
 * Starts from the value in the props, so the label has one before the UI thread reports.
 */
function useLatest(shared: SharedValue<number>, first?: number) {
  const [latest, setLatest] = useState(first);
  useAnimatedReaction(
    () => shared.value,
    (value) => scheduleOnRN(setLatest, value),
  );
  return latest;
}
