import { NOOP } from '@vd/base/constants/defaults';
import { createContext, type RefObject } from 'react';
import type { StyleProp, TextStyle, View } from 'react-native';

export type Anchor = RefObject<View | null>;

export interface MenuEntry {
  /** Also tells the entries of a menu apart. */
  title: string;
  onPress: () => void;
  id?: string;
  textStyle?: StyleProp<TextStyle>;
}

export interface Menu {
  /** Empty entries are skipped. */
  show(
    anchor: Anchor,
    entries: (MenuEntry | false | null | undefined)[],
    containBottomNav?: boolean,
    bottomTabBarHeight?: number,
    menuWidth?: number,
  ): void;
  close(onClosed?: () => void): void;
  isVisible(anchor: Anchor): boolean;
}

export const menuContext = createContext<Menu>({
  show: NOOP,
  close: NOOP,
  isVisible: () => false,
});
