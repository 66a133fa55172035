import { useLabels } from '@tessel/labels';
import { useTessel } from '@tessel/theme';
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { getSpinnerSize, type SpinnerSize } from './getSpinnerSize';
import { getSpinnerType, type SpinnerType } from './getSpinnerType';

export type SpinnerProps = ViewProps & { size?: SpinnerSize; color?: SpinnerType };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

// A spinner that stands still says that the app hangs, so it turns for everyone.
const reduceMotion = ReduceMotion.Never;

export function Spinner({ size, color, style, testID = 'tessel-spinner', ...view }: SpinnerProps) {
  const tessel = useTessel();
  const { box, stroke } = getSpinnerSize(size);
  const { bg, fill } = getSpinnerType(color);
  const radius = (box - stroke) / 2;
  const length = 2 * Math.PI * radius;

  const arcEnd = useSharedValue(0);
  const rotation = useSharedValue(0);

  useEffect(() => {
    const grow = withTiming(0.7, { duration: 1000, reduceMotion });
    const shrink = withTiming(0.1, { duration: 2000, reduceMotion });
    const turn = withTiming(360, { duration: 1000, easing: Easing.linear, reduceMotion });
    arcEnd.value = withRepeat(
      withSequence(reduceMotion, grow, shrink),
      -1,
      true,
      undefined,
      reduceMotion,
    );
    rotation.value = withRepeat(turn, -1, false, undefined, reduceMotion);
  }, [arcEnd, rotation]);

  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - arcEnd.value) }));
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.value}deg` }] }));

  const circle = {
    cx: box / 2,
    cy: box / 2,
    r: radius,
    fill: 'none',
    strokeWidth: stroke,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;

  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={useLabels().loading}
      {...view}
      testID={testID}
      style={[
        { overflow: 'hidden', borderRadius: box / 2 },
        style,
        turned,
        { width: box, height: box },
      ]}
    >
      <Svg width={box} height={box}>
        <Circle {...circle} stroke={tessel.color(bg)} />
        <AnimatedCircle
          {...circle}
          stroke={tessel.color(fill)}
          strokeDasharray={length}
          animatedProps={arc}
        />
      </Svg>
    </Animated.View>
  );
}
Spinner.displayName = 'Spinner';
