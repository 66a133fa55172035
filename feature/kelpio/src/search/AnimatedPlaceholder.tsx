import { Text } from '@tessel/text';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTexts } from '../useTexts';

const LINES = [0, 1, 2, 3, 4];
const LINE_HEIGHT = 48;
const ANIMATION_DURATION = 500;
const REST = 3000;

/** Examples of what to search for, one after the other. */
export function AnimatedPlaceholder() {
  const current = useSharedValue(0);
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);

  useEffect(() => {
    const duration = { duration: ANIMATION_DURATION };
    const turn = () => {
      opacity.value = withSequence(withTiming(0, duration), withTiming(1, duration));
      offset.value = withSequence(
        withTiming(-LINE_HEIGHT, duration, (isDone) => {
          if (isDone) current.value = (current.value + 1) % LINES.length;
        }),
        withTiming(LINE_HEIGHT, { duration: 0 }),
        withTiming(0, duration),
      );
    };
    let timer = setTimeout(function next() {
      turn();
      timer = setTimeout(next, 2 * ANIMATION_DURATION + REST);
    }, REST);
    return () => clearTimeout(timer);
  }, [current, offset, opacity]);

  return (
    <View style={styles.box}>
      {LINES.map((line) => (
        <AnimatedPlaceholderItem key={line} index={line} {...{ current, offset, opacity }} />
      ))}
    </View>
  );
}

interface ItemProps {
  index: number;
  current: SharedValue<number>;
  offset: SharedValue<number>;
  opacity: SharedValue<number>;
}

function AnimatedPlaceholderItem({ index, current, offset, opacity }: ItemProps) {
  const t = useTexts();
  const place = useAnimatedStyle(() => ({
    opacity: current.value === index ? opacity.value : 0,
    transform: [{ translateY: offset.value }],
  }));
  return (
    <Animated.View style={[styles.line, place]}>
      <Text typography="body/xs" numberOfLines={1}>
        {t(`search.animatedPlaceholder.${index}`)}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, height: LINE_HEIGHT, overflow: 'hidden' },
  line: { position: 'absolute', left: 0, right: 0, height: LINE_HEIGHT, justifyContent: 'center' },
});
