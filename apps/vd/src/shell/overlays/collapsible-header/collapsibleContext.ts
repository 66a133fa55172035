import { NOOP } from '@vd/shell/constants/defaults';
import { createContext, useContext } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';
import type { HeaderSlot } from './HeaderSlot';

/** 1 is that of My Listings. */
export type HeaderIndex = 0 | 1 | 2 | 3;

export interface CollapsibleHeader {
  tabsPosition: SharedValue<number>;
  onScroll(index: HeaderIndex): HeaderSlot['onScroll'];
  isVisible(index: HeaderIndex): boolean;
  /** Without an animation. */
  setVisible(index: HeaderIndex, isVisible: boolean): void;
  onScrollEndDrag(index: HeaderIndex): HeaderSlot['onScrollEndDrag'];
  /** 1 when the header is shown, 0 when it is hidden. */
  animation(index: HeaderIndex): SharedValue<number>;
  animate(index: HeaderIndex, target?: 0 | 1): void;
  headerHeight: number;
  setHeaderHeight(height: number): void;
  labelHeight: number;
  setLabelHeight(height: number): void;
}

/** Without a provider no header is ever hidden. */
export const collapsibleContext = createContext<CollapsibleHeader>({
  tabsPosition: makeMutable(0),
  onScroll: () => NOOP,
  isVisible: () => true,
  setVisible: NOOP,
  onScrollEndDrag: () => NOOP,
  animation: () => makeMutable(1),
  animate: NOOP,
  headerHeight: 0,
  setHeaderHeight: NOOP,
  labelHeight: 0,
  setLabelHeight: NOOP,
});

export const useCollapsibleHeader = () => useContext(collapsibleContext);
