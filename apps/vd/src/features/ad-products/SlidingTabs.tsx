import { Tabs } from '@tessel/tabs';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { injectViewId } from '@vd/kit/injectViewId';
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
      <Tabs
        selectedTabId={tabs[selected]?.key}
        onChange={(chosen) => onSelect(tabs.findIndex(({ key }) => key === chosen))}
      >
        {tabs.map(({ key, title }) => (
          <Tabs.Tab key={key} id={key} label={title} {...injectViewId(`${id}${key}-tab`)} />
        ))}
      </Tabs>
      <View style={styles.window}>
        <Animated.View style={[styles.strip, { width: tabs.length * width }, place]}>
          {tabs.map(({ key, render }, index) => (
            <View key={key} style={[styles.page, { width }]}>
              {index === selected && render()}
            </View>
          ))}
        </Animated.View>
      </View>
    </View>
  );
}
