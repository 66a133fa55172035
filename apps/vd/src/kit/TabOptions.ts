import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';

/** Where a tab lies in the bar. */
export interface TabLayout {
  startX: number;
  endX: number;
}

/** What a tab tells the bar of itself. */
export interface TabOptions extends BottomTabNavigationOptions {
  tabBarBadgeType?: 'number' | 'dot';
  tabBarTestID?: string;
  /** Draws something that points at the tab. The layout is missing until the tab has been laid out. */
  anchorView?: (tab: { focused: boolean; layout?: TabLayout }) => ReactNode;
}
