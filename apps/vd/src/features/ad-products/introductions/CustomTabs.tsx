import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { type ReactNode, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const tabs = ['desktop', 'mobile'] as const;

interface Props {
  id: string;
  title: string;
  /** What there is to see on a large screen, and on a phone. */
  Component1: () => ReactNode;
  Component2: () => ReactNode;
  /** The agent has seen enough of it. */
  isActive?: boolean;
}

/** Shows the same on a large screen and on a phone, side by side. As wide as the window. */
export function CustomTabs({ id, title, Component1, Component2, isActive = false }: Props) {
  const { customTabs: styles } = useTheme();
  const { formatMessage } = useLocalize();
  const { width } = useWindowDimensions();
  const [selected, select] = useState(0);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(-selected * width, { duration: 300 }) }],
  }));
  if (isActive) return null;

  return (
    <View {...injectViewId(id)}>
      <Text type={Text.types.H5} style={styles.title}>
        {title}
      </Text>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab, index) => (
          <Touchable
            key={tab}
            id={`${id}-${tab}-tab`}
            accessibilityRole="tab"
            aria-selected={index === selected}
            onPress={() => select(index)}
            style={[styles.tab, index === selected && styles.selectedTab]}
          >
            <Text type={Text.types.BodyBold2} style={index === selected && styles.selectedTitle}>
              {formatMessage({ id: tab })}
            </Text>
          </Touchable>
        ))}
      </View>
      <View style={styles.window}>
        <Animated.View style={[styles.strip, { width: 2 * width }, place]}>
          {[Component1, Component2].map((render, index) => (
            <View key={tabs[index]} style={{ width }}>
              {index === selected && render()}
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}
