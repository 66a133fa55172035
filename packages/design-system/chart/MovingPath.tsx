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
  /** The animation that leads to this value. */
  move: (end: number) => number;
}

/** A shape whose marks rise from where they stand, and move on whenever they change. */
export function MovingPath({ marks, draw, move, ...look }: Props) {
  const bases = marks.map(({ base }) => base);
  const way = useSharedValue({ from: bases, to: bases });
  // One number moves for all heights: the library takes a list of sixteen for a matrix.
  const progress = useSharedValue(0);
  const targets = marks.map(({ y }) => y).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same marks may come anew
  useEffect(() => {
    const heights = heightsAt(way.value, progress.value);
    way.value = {
      from: heights.length === marks.length ? heights : bases,
      to: marks.map(({ y }) => y),
    };
    progress.value = 0;
    progress.value = move(1);
  }, [targets]);

  const shape = useAnimatedProps(() => {
    const heights = heightsAt(way.value, progress.value);
    return { d: draw(marks.map((mark, index) => ({ ...mark, y: heights[index] ?? mark.base }))) };
  });
  return (
    // In a browser, a shape that moves keeps the colours that it had at first.
    <G {...look}>
      <AnimatedPath animatedProps={shape} />
    </G>
  );
}

function heightsAt({ from, to }: { from: number[]; to: number[] }, progress: number) {
  'worklet';
  return from.map((start, index) => start + ((to[index] ?? start) - start) * progress);
}
