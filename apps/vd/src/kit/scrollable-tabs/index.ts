export { ScrollableTabs, type ScrollableTabsProps } from './ScrollableTabs';
export { TabBar, type TabBarProps, type TabPress } from './TabBar';
export type { TabRoute } from './TabRoute';
