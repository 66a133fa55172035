import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

interface Props {
  size: number;
  color: string;
}

/** One round of the clock, at whose points each dot is as bright as its row says. */
const points = [0, 100, 200, 300];
const dots = [
  [0.2, 1, 0.2, 0.2],
  [0.2, 0.2, 1, 0.2],
  [0.2, 0.2, 0.2, 1],
];

/** Three dots that light up one after the other. */
export function Dots({ size, color }: Props) {
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = Animated.timing(clock, {
      toValue: 300,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    const turning = Animated.loop(round);
    turning.start();
    return () => turning.stop();
  }, [clock]);

  const dot = {
    width: size,
    height: size,
    borderRadius: size / 2,
    margin: size / 3,
    backgroundColor: color,
  };
  return (
    <View role="progressbar" style={styles.row}>
      {dots.map((outputRange) => (
        <Animated.View
          key={outputRange.join()}
          style={[dot, { opacity: clock.interpolate({ inputRange: points, outputRange }) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
