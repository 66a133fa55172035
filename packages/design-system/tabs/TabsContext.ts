import type { ColorToken } from '@tessel/theme';
import { createContext, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The frame of a tab in its row. */
export type TabPosition = { x: number; width: number };

export type TabsLook = {
  /** Icon beside the label, or above a smaller one. */
  variant?: 'label-focused' | 'icon-focused';
  indicatorColor?: ColorToken;
  textActiveColor?: ColorToken;
  textInactiveColor?: ColorToken;
  dividerStyle?: StyleProp<ViewStyle>;
};

export type TabsState = TabsLook & {
  selectedTabId?: string;
  /** A method, so that an owner of certain ids may give a callback that takes those. */
  onChange?(id: string): void;
  registerTab: (id: string, position: TabPosition) => void;
  /** Filled in place, so that a tab that tells its frame renders nothing again. */
  tabsPosition: Partial<Record<string, TabPosition>>;
};

export const TabsContext = createContext<TabsState | undefined>(undefined);

export function useTabs() {
  const tabs = useContext(TabsContext);
  if (!tabs) throw new Error('useTabs must be used within a <Tabs> component.');
  return tabs;
}
