import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

interface Props {
  tabs: readonly { key: string; title: string; render: () => ReactNode }[];
  selected: number;
  onSelect: (index: number) => void;
  /** The prefix of the tabs' ids. */
  id?: string;
}

/** Pages side by side, each as wide as the window. Only the selected one is drawn. */
export function SlidingTabs({ tabs, selected, onSelect, id = '' }: Props) {
  const { slidingTabs: styles } = useAdProductStyles();
  const { width } = useWindowDimensions();
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(-selected * width, { duration: 300 }) }],
  }));
  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ key, title }, index) => (
          <Touchable
            key={key}
            id={`${id}${key}-tab`}
            accessibilityRole="tab"
            aria-selected={index === selected}
            onPress={() => onSelect(index)}
            style={[styles.tab, index === selected && styles.selectedTab]}
          >
            <Text type={Text.types.BodyBold2} style={index === selected && styles.selectedTitle}>
              {title}
            </Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.window}>
        <Animated.View style={[styles.strip, { width: tabs.length * width }, place]}>
          {tabs.map(({ key, render }, index) => (
            <View key={key} style={{ width }}>
              {index === selected && render()}
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}
