import { createThrottle } from '@vd/kit/touchable';
import {
  type Anchor,
  type Menu,
  type MenuEntry,
  menuContext,
} from '@vd/shell/providers/contexts/menuContext';
import { type PropsWithChildren, useCallback, useMemo, useRef, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MenuBox } from './MenuBox';
import { MenuItem } from './MenuItem';
import { ITEM_HEIGHT, MAX_MENU_HEIGHT, type MenuLayout } from './placeMenu';

const timing = { duration: 200, easing: Easing.bezier(0.4, 0, 0.2, 1) };

interface OpenMenu {
  entries: MenuEntry[];
  layout: MenuLayout;
  /** All that have opened a menu since the last one closed. */
  anchors: Anchor[];
}

/** Shows one menu at a time, beside the view that it belongs to. */
export function MenuProvider({ children }: PropsWithChildren) {
  const [open, setOpen] = useState<OpenMenu>();
  const [onPressThrottled] = useState(createThrottle);
  const progress = useSharedValue(0);
  const afterClosing = useRef<(() => void)[]>([]);

  const show = useCallback<Menu['show']>(
    (anchor, items, containBottomNav = false, bottomTabBarHeight = 0, menuWidth = 163) =>
      anchor.current?.measureInWindow((x, y, width, height) => {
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
        setOpen((last) => ({ entries, layout, anchors: [...(last?.anchors ?? []), anchor] }));
        progress.value = withTiming(1, timing);
      }),
    [progress],
  );

  const endClosing = useCallback(() => {
    setOpen(undefined);
    for (const run of afterClosing.current.splice(0)) run();
  }, []);

  const close = useCallback<Menu['close']>(
    (onClosed) => {
      if (onClosed) afterClosing.current.push(onClosed);
      progress.value = withTiming(0, timing, (isDone) => {
        if (isDone) scheduleOnRN(endClosing);
      });
    },
    [progress, endClosing],
  );

  const menu = useMemo(
    () => ({ show, close, isVisible: (anchor: Anchor) => !!open?.anchors.includes(anchor) }),
    [show, close, open],
  );

  return (
    <menuContext.Provider value={menu}>
      {children}
      {open && (
        <MenuBox layout={open.layout} progress={progress} onPressOutside={() => close()}>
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
