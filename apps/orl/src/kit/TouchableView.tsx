import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  onPress: (event: GestureResponderEvent) => void;
  onLongPress: (event: GestureResponderEvent) => void;
  /** In milliseconds, until a press is a long one. */
  delay?: number;
}

const longestTap = 600;

/** Tells a tap from a long press. It takes every touch from what it wraps. */
export function TouchableView({ onPress, onLongPress, delay = longestTap, ...view }: Props) {
  const press = useRef<{ start: number; timer: ReturnType<typeof setTimeout> }>(undefined);

  function finish() {
    clearTimeout(press.current?.timer);
    press.current = undefined;
  }
  useEffect(() => () => clearTimeout(press.current?.timer), []);

  function begin(event: GestureResponderEvent) {
    press.current ??= { start: Date.now(), timer: setTimeout(() => onLongPress(event), delay) };
    return true;
  }

  function release(event: GestureResponderEvent) {
    if (press.current && Date.now() - press.current.start < longestTap) onPress(event);
    finish();
  }

  return (
    <View
      {...view}
      onStartShouldSetResponderCapture={begin}
      onResponderRelease={release}
      onResponderTerminate={finish}
    />
  );
}
