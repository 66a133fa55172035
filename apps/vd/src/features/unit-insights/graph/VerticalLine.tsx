import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Circle, Line } from 'react-native-svg';
import type { ChartCategory } from './measures';

interface VerticalLineProps {
  x: SharedValue<number>;
  isActive: SharedValue<boolean>;
  height: number;
  /** Where the lines of the graph are crossed. */
  crossings: readonly (Pick<ChartCategory, 'key' | 'color'> & { y: number })[];
}

const ring = { outer: 8, inner: 4 };

/** Points to the month under the finger. */
export function VerticalLine({ x, isActive, height, crossings }: VerticalLineProps) {
  const { color } = useTessel();
  const place = useAnimatedStyle(() => ({
    opacity: isActive.value ? 1 : 0,
    transform: [{ translateX: x.value - ring.outer }],
  }));
  return (
    <Animated.View style={[styles.line, place]}>
      <Svg width={2 * ring.outer} height={height}>
        <Line
          x1={ring.outer}
          x2={ring.outer}
          y1={0}
          y2={height}
          stroke={color('border/active/primary')}
          strokeDasharray={[4, 3]}
          strokeDashoffset={1}
        />
        {crossings.map((crossing) => (
          <Circle
            key={crossing.key}
            cx={ring.outer}
            cy={crossing.y}
            r={(ring.outer + ring.inner) / 2}
            fill="white"
            stroke={crossing.color}
            strokeWidth={ring.outer - ring.inner}
          />
        ))}
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
