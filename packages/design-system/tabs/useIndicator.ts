import { useLayoutEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTabs } from './TabsContext';

const slide = { duration: 300, easing: Easing.inOut(Easing.ease) };

/**
 * Shows the selected tab's indicator where the tab before had it, and slides it home. One that
 * starts with a width also grows or shrinks on the way.
 */
export function useIndicator(id: string, start: { x: number; width?: number }) {
  const { selectedTabId, tabsPosition } = useTabs();
  const isSelected = id === selectedTabId;
  const opacity = useSharedValue(isSelected ? 1 : 0);
  const x = useSharedValue(start.x);
  const width = useSharedValue(start.width ?? 0);
  const home = useSharedValue({ x: start.x, width: start.width ?? 0 });
  const isResized = start.width !== undefined;

  // All at once and on the UI thread, so that no frame shows the indicator at home too early.
  useLayoutEffect(() => {
    opacity.value = isSelected ? 1 : 0;
    const position = selectedTabId && tabsPosition[selectedTabId];
    if (!position) return;
    home.value = position;
    x.value = withTiming(position.x, slide);
    width.value = withTiming(position.width, slide);
  }, [isSelected, selectedTabId, tabsPosition, opacity, home, x, width]);

  return useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateX: x.value - home.value.x }],
    right: isResized ? home.value.width - width.value : 0,
  }));
}
