import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  width: DimensionValue;
  height: DimensionValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Pulses where something is about to come. */
export function SkeletonLoader({ width, height, style, testID }: Props) {
  const [opacity] = useState(() => new Animated.Value(0.5));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: true });
    const pulse = Animated.loop(Animated.sequence([fadeTo(1), fadeTo(0.5)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return (
    <Animated.View
      testID={testID}
      style={[{ backgroundColor: '#EFF1F5', borderRadius: 16, opacity }, style, { width, height }]}
    />
  );
}
