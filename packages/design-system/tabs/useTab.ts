import { pressBySpace } from '@tessel/selection/pressBySpace';
import { usePressableState } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import type { LayoutChangeEvent, PressableProps } from 'react-native';
import { backgroundColor } from './backgroundColor';
import { useTabs } from './TabsContext';

/** How a tab of a bar stands, and what it gives its pressable. */
export function useTab(id: string, disabled = false) {
  const { selectedTabId, onChange, registerTab } = useTabs();
  const { color } = useTessel();
  const press = () => onChange?.(id);
  const { props, state } = usePressableState({
    disabled,
    onPress: press,
    ...pressBySpace(press, disabled),
  });
  const isSelected = id === selectedTabId;
  const pressable: PressableProps = {
    accessibilityRole: 'tab',
    'aria-selected': isSelected,
    ...props,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      registerTab(id, { x: nativeEvent.layout.x, width: nativeEvent.layout.width }),
  };
  return { isSelected, pressable, fill: color(backgroundColor(state)) };
}
