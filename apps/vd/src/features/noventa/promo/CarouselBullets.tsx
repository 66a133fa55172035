import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';

function CarouselBulletsDot({
  index,
  activeIndex,
}: {
  index: number;
  activeIndex: SharedValue<number>;
}) {
  const { color } = useTessel();
  const colors = [color('fill/neutral/tertiary'), color('icon/active/primary')];
  const coloured = useAnimatedStyle(() => ({
    backgroundColor: withTiming(
      interpolateColor(activeIndex.value === index ? 1 : 0, [0, 1], colors),
    ),
  }));
  return <Animated.View style={[styles.dot, coloured]} />;
}

interface Props {
  length: number;
  currentIndex: SharedValue<number>;
}

/** A dot for every slide. They follow a swipe without waiting for the app. */
export const CarouselBullets = ({ length, currentIndex }: Props) => (
  <Surface
    elevation="soft/down/small"
    borderRadius="large"
    style={[styles.bullets, { gap: useTessel().spacing('x2') }]}
  >
    {Array.from({ length }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a slide has no other identity here
      <CarouselBulletsDot key={index} index={index} activeIndex={currentIndex} />
    ))}
  </Surface>
);

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4 },
  bullets: { position: 'absolute', bottom: 16, left: 32, flexDirection: 'row', padding: 4 },
});
