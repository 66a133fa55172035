import { useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SliderProps } from './defaultProps';
import { type Track, toPosition, toValue } from './sliderGeometry';

/** Where a marker is, in px and as a value. */
export interface Marker {
  position: SharedValue<number>;
  value: SharedValue<number>;
}

/** A marker that stands where the caller's value says, unless a finger holds it. */
export function useMarker(
  given: number,
  isHeld: boolean,
  track: Track,
  { snapped, smoothSnapped }: Pick<SliderProps, 'snapped' | 'smoothSnapped'>,
): Marker {
  const place = toPosition(given, track);
  const position = useSharedValue(place);
  const value = useSharedValue(given);

  useEffect(() => {
    if (isHeld) return;
    value.value = given;
    const mayStay = !snapped && !smoothSnapped && toValue(position.value, track) === given;
    if (!mayStay) position.value = smoothSnapped ? withTiming(place, { duration: 150 }) : place;
  });

  return { position, value };
}
