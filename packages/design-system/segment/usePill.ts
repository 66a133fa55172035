import { useTessel } from '@tessel/theme';
import { useCallback, useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { pillPlace } from './pillPlace';

/** Keeps the pill under the item at `position`. Without such an item it stays where it is. */
export function usePill(position: number, count: number, slidesOnResize: boolean) {
  const space = useTessel().spacing('x1');
  const trackWidth = useRef(0);
  const offset = useSharedValue(0);
  const width = useSharedValue(0);

  const move = useCallback(
    (isAnimated: boolean) => {
      const place = pillPlace(position, count, trackWidth.current, space);
      if (!place) return;
      const to = (value: number) => (isAnimated ? withTiming(value, { duration: 200 }) : value);
      offset.value = to(place.offset);
      width.value = to(place.width);
    },
    [position, count, space, offset, width],
  );

  useEffect(() => move(true), [move]);

  const followTrack = ({ nativeEvent }: LayoutChangeEvent) => {
    const isResized = trackWidth.current > 0;
    trackWidth.current = nativeEvent.layout.width;
    move(isResized && slidesOnResize);
  };

  const style = useAnimatedStyle(() => ({
    width: width.value,
    transform: [{ translateX: offset.value }],
  }));
  return { followTrack, style };
}
