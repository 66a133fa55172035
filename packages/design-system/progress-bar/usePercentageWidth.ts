import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** The width that a percentage fills, gliding to each new one. */
export function usePercentageWidth(width: number, percentage: number) {
  const target = (width * Math.min(Math.max(percentage, 0), 100)) / 100;
  const filled = useSharedValue(target);

  useEffect(() => {
    filled.value = withTiming(target, { duration: 200 });
  }, [filled, target]);

  return filled;
}
