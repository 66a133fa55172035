import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import type { Menu, MenuEntry } from '@vd/shell/providers/contexts/menuContext';
import { useTheme } from '@vd/shell/theme';

export interface MenuItemProps extends MenuEntry {
  closeMenu: Menu['close'];
  withUnderline: boolean;
  onPressThrottled: (run: () => void) => void;
}

export function MenuItem({
  id,
  title,
  textStyle,
  onPress,
  closeMenu,
  withUnderline,
  onPressThrottled,
}: MenuItemProps) {
  const { menu } = useTheme();
  // The entry runs once the menu is gone: iOS shows nothing else over a modal that is closing.
  const choose = () => onPressThrottled(() => closeMenu(onPress));
  return (
    <Touchable
      id={id}
      accessibilityRole="menuitem"
      onPress={choose}
      style={[menu.item, withUnderline && menu.underlinedItem]}
    >
      <Text id={id && `${id}-title`} numberOfLines={2} style={[menu.title, textStyle]}>
        {title}
      </Text>
    </Touchable>
  );
}
