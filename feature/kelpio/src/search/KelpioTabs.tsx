import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useEffect, useRef } from 'react';
import { type LayoutRectangle, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const MOVE = { duration: 250 };
/** So much of the tab before the chosen one stays in sight. */
const PEEK = 48;

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    strip: { alignItems: 'flex-end' },
    tab: { paddingHorizontal: spacing('x3'), paddingVertical: spacing('x3') },
    pressed: { opacity: 0.7 },
    indicator: {
      position: 'absolute',
      left: 0,
      bottom: 0,
      height: 3,
      borderTopLeftRadius: borderRadius('medium'),
      borderTopRightRadius: borderRadius('medium'),
      backgroundColor: color('fill/active/primary'),
    },
  }),
);

interface Props<Id extends string> {
  items: { id: Id; label: string }[];
  selectedId: Id;
  onSelect: (id: Id) => void;
}

export function KelpioTabs<Id extends string>({ items, selectedId, onSelect }: Props<Id>) {
  const styles = stylesOf(useTessel());
  const strip = useRef<ScrollView>(null);
  const places = useRef(new Map<string, LayoutRectangle>());
  const left = useSharedValue(0);
  const width = useSharedValue(0);
  const indicator = useAnimatedStyle(() => ({
    width: width.value,
    transform: [{ translateX: left.value }],
  }));

  // Also when the tab was changed on another screen.
  useEffect(() => {
    const place = places.current.get(selectedId);
    if (!place) return;
    left.value = withTiming(place.x, MOVE);
    width.value = withTiming(place.width, MOVE);
    strip.current?.scrollTo({ x: place.x - PEEK });
  }, [selectedId, left, width]);

  const measure = (id: string, place: LayoutRectangle) => {
    places.current.set(id, place);
    if (id !== selectedId) return;
    left.value = place.x;
    width.value = place.width;
    strip.current?.scrollTo({ x: place.x - PEEK, animated: false });
  };

  return (
    <View role="tablist">
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {items.map(({ id, label }) => (
          <Pressable
            key={id}
            role="tab"
            aria-selected={id === selectedId}
            testID={`test-kelpio-tab-${id}`}
            onLayout={({ nativeEvent }) => measure(id, nativeEvent.layout)}
            onPress={() => onSelect(id)}
            style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
          >
            <Text
              typography="label/m"
              color={id === selectedId ? 'text/active/primary' : 'text/active/secondary'}
            >
              {label}
            </Text>
          </Pressable>
        ))}
        <Animated.View style={[styles.indicator, indicator]} />
      </ScrollView>
    </View>
  );
}
