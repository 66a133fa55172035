import { lazyScreen } from '@core/navigation';
import { pauseForOpening } from '@platform/presses/pauseForOpening';
import { type Anchor, type Menu, type MenuEntry, menuContext } from '@vd/base/overlays/menuContext';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { createThrottle } from '@vd/kit/touchable/createThrottle';
import { Touchable } from '@vd/kit/touchable/Touchable';
import {
  type ComponentType,
  type PropsWithChildren,
  useCallback,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { MenuBoxProps } from './MenuBox';
import { ITEM_HEIGHT, MAX_MENU_HEIGHT, type MenuLayout } from './placeMenu';

interface OpenMenu {
  entries: MenuEntry[];
  layout: MenuLayout;
  /** All that have opened a menu since the last one closed. */
  anchors: Anchor[];
  isClosing: boolean;
}

const MenuBox: ComponentType<MenuBoxProps> = lazyScreen(
  async () => (await import('./MenuBox')).MenuBox,
);

/** Shows one menu at a time, beside the view that it belongs to. */
export function MenuProvider({ children }: PropsWithChildren) {
  const [open, setOpen] = useState<OpenMenu>();
  const [onPressThrottled] = useState(createThrottle);
  const afterClosing = useRef<(() => void)[]>([]);

  const show = useCallback<Menu['show']>(
    (anchor, items, containBottomNav = false, bottomTabBarHeight = 0, menuWidth = 163) =>
      anchor.current?.measureInWindow((x, y, width, height) => {
        pauseForOpening();
        const entries = items.filter((item) => !!item);
        const layout = {
          anchor: { x, y, width, height },
          menu: {
            width: menuWidth,
            height: Math.min(entries.length * ITEM_HEIGHT, MAX_MENU_HEIGHT),
          },
          containBottomNav,
          bottomTabBarHeight,
        };
        const isClosing = false;
        setOpen((last) => ({
          entries,
          layout,
          isClosing,
          anchors: [...(last?.anchors ?? []), anchor],
        }));
      }),
    [],
  );

  const close: Menu['close'] = (onClosed) => {
    if (!open) return onClosed?.();
    if (onClosed) afterClosing.current.push(onClosed);
    setOpen({ ...open, isClosing: true });
  };

  // Only once its layer has gone: what an iPhone presents over that, as the sheet for sharing, it would
  // take along, and leave a layer behind that nobody sees and that takes every touch.
  useEffect(() => {
    if (!open) for (const run of afterClosing.current.splice(0)) run();
  }, [open]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it changes with the open menu alone
  const menu = useMemo(
    () => ({ show, close, isVisible: (anchor: Anchor) => !!open?.anchors.includes(anchor) }),
    [show, open],
  );

  return (
    <menuContext.Provider value={menu}>
      {children}
      {open && (
        <MenuBox
          layout={open.layout}
          isClosing={open.isClosing}
          onClosed={() => setOpen(undefined)}
          onPressOutside={() => close()}
        >
          {open.entries.map((entry, index, { length }) => (
            <MenuItem
              key={entry.title}
              closeMenu={close}
              withUnderline={length > 3 && (index === 0 || index === length - 2)}
              {...entry}
              onPressThrottled={onPressThrottled}
            />
          ))}
        </MenuBox>
      )}
    </menuContext.Provider>
  );
}

interface MenuItemProps extends MenuEntry {
  closeMenu: Menu['close'];
  withUnderline: boolean;
  onPressThrottled: (run: () => void) => void;
}

function MenuItem({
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
