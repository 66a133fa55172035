import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** Glides to 1 while something is on and to 0 while it is off. What is on at first starts at 1. */
export function useProgress(isOn: boolean, duration: number) {
  const progress = useSharedValue(isOn ? 1 : 0);

  useEffect(() => {
    progress.value = withTiming(isOn ? 1 : 0, { duration });
  }, [progress, isOn, duration]);

  return progress;
}
