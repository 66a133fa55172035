import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { PinLocationOutline, SearchMagnifyingGlassOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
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

interface Props {
  handleSearchPress: () => void;
  onSearchButtonPress: () => void;
}

export function SearchBarContent({ handleSearchPress, onSearchButtonPress }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      <View style={styles.field}>
        <Surface.Pressable
          testID="test-kelpio-search-input"
          aria-label={t('search.placeholder')}
          onPress={handleSearchPress}
          borderWidth={1}
          borderRadius="medium"
          borderColor="border/active/tertiary"
          backgroundColor="fill/neutral/secondary"
          elevation="soft/down/small"
          style={StyleSheet.absoluteFill}
        />
        <View style={[styles.example, { gap: spacing('x2'), paddingHorizontal: spacing('x3') }]}>
          <Icon icon={PinLocationOutline} />
          <AnimatedPlaceholder />
        </View>
      </View>
      <RoundButton
        type="primary"
        testID="test-kelpio-search-button"
        aria-label={t('search.button')}
        onPress={onSearchButtonPress}
      >
        <SearchMagnifyingGlassOutline />
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  // Beside the button, not in it: no voice could press it by words that change.
  example: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
});

const LINES = [0, 1, 2, 3, 4];
const LINE_HEIGHT = 48;
const ANIMATION_DURATION = 500;
const REST = 3000;

/** Examples of what to search for, one after the other. */
function AnimatedPlaceholder() {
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
    <View aria-hidden style={animatedPlaceholderStyles.box}>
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
    <Animated.View style={[animatedPlaceholderStyles.line, place]}>
      <Text typography="body/xs" numberOfLines={1}>
        {t(`search.animatedPlaceholder.${index}`)}
      </Text>
    </Animated.View>
  );
}

const animatedPlaceholderStyles = StyleSheet.create({
  box: { flex: 1, height: LINE_HEIGHT, overflow: 'hidden' },
  line: { position: 'absolute', left: 0, right: 0, height: LINE_HEIGHT, justifyContent: 'center' },
});
