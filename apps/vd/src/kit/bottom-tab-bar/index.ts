export { BOTTOM_TAB_HEIGHT } from './BOTTOM_TAB_HEIGHT';
export { BottomTabBar } from './BottomTabBar';
export { TabBarBadge } from './TabBarBadge';
export type { TabLayout, TabOptions } from './TabOptions';
