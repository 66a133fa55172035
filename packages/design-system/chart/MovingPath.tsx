import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue } from 'react-native-reanimated';
import { G, type GProps, Path } from 'react-native-svg';

export interface Mark {
  x: number;
  y: number;
  /** Where it stands. */
  base: number;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface Props extends GProps {
  marks: readonly Mark[];
  /** Runs on the UI thread. */
  draw: (marks: readonly Mark[]) => string;
  /** The animation that leads to these heights. */
  move: (heights: number[]) => number[];
}

/** A shape whose marks rise from where they stand, and move on whenever they change. */
export function MovingPath({ marks, draw, move, ...look }: Props) {
  const heights = useSharedValue(marks.map(({ base }) => base));
  const targets = marks.map(({ y }) => y).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same marks may come anew
  useEffect(() => {
    if (heights.value.length !== marks.length) heights.value = marks.map(({ base }) => base);
    heights.value = move(marks.map(({ y }) => y));
  }, [targets]);

  const shape = useAnimatedProps(() => ({
    d: draw(marks.map((mark, index) => ({ ...mark, y: heights.value[index] ?? mark.base }))),
  }));
  return (
    // In a browser, a shape that moves keeps the colours that it had at first.
    <G {...look}>
      <AnimatedPath animatedProps={shape} />
    </G>
  );
}
