import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SliderProps } from './defaultProps';
import type { Marker } from './useMarker';

interface FollowingLabelProps {
  Label: SliderProps['customLabel'];
  one: Marker;
  two?: Marker;
  held?: number;
}

/** Draws the label again when a marker reaches another value, and nothing else of the slider. */
export function FollowingLabel({ Label, one, two, held }: FollowingLabelProps) {
  const oneValue = useLatest(one.value);
  const twoValue = useLatest((two ?? one).value);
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

function useLatest(shared: SharedValue<number>) {
  const [latest, setLatest] = useState(() => shared.value);
  useAnimatedReaction(
    () => shared.value,
    (value) => scheduleOnRN(setLatest, value),
  );
  return latest;
}
