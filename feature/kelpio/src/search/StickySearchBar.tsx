import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SearchBar } from './SearchBar';

/** What the bar takes of the screen, and a little more. */
export const STICKY_BAR_HEIGHT = 100;

interface Props {
  scrollY: SharedValue<number>;
  /** How far the screen scrolls before the search above it is out of sight. */
  threshold: SharedValue<number>;
}

/** Takes the place of the search that has scrolled away. */
export function StickySearchBar({ scrollY, threshold }: Props) {
  const { color, spacing } = useTessel();
  // Out of sight it is not to be read out or reached by the keyboard either.
  const [isShown, setShown] = useState(false);
  const isDue = () => {
    'worklet';
    return threshold.value > 0 && scrollY.value > threshold.value;
  };
  useAnimatedReaction(isDue, (isNow, wasBefore) => {
    if (isNow !== (wasBefore ?? false)) scheduleOnRN(setShown, isNow);
  });
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isDue() ? 0 : -STICKY_BAR_HEIGHT) }],
  }));

  return (
    <Animated.View
      {...(isShown ? undefined : { 'aria-hidden': true, inert: true })}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
      style={[styles.bar, { padding: spacing('x4'), backgroundColor: color('surface') }, place]}
    >
      <SearchBar />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0 } });
