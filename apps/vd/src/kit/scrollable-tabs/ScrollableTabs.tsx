import { useTheme } from '@vd/base/theme/ThemeProvider';
import { type ReactNode, useMemo } from 'react';
import { type SceneRendererProps, TabView } from 'react-native-tab-view';
import { TabBar, type TabBarProps } from './TabBar';
import type { TabRoute } from './TabRoute';

export interface ScrollableTabsProps
  extends Pick<
    TabBarProps,
    | 'withArrows'
    | 'isSearchVisible'
    | 'isSearchDisabled'
    | 'onSearchPress'
    | 'renderTabBarFooter'
    | 'scrollEnabled'
    | 'renderBadge'
    | 'inactiveColor'
    | 'tabStyle'
    | 'tabBarContainerStyle'
    | 'arrowContainerStyle'
    | 'searchIconContainerStyle'
    | 'searchIconStyle'
  > {
  index?: number;
  /** Tells of the tab or page that was chosen; it shows once it is given back as `index`. */
  onIndexChanged: (index: number) => void;
  routes: TabRoute[];
  renderScene: (scene: SceneRendererProps & { route: TabRoute }) => ReactNode;
}

/** Pages to swipe between, under a row of tabs that scrolls. */
export function ScrollableTabs({
  index = 0,
  onIndexChanged,
  routes,
  renderScene,
  ...tabBar
}: ScrollableTabsProps) {
  const navigationState = useMemo(() => ({ index, routes }), [index, routes]);
  return (
    <TabView
      lazy
      navigationState={navigationState}
      onIndexChange={onIndexChanged}
      renderScene={renderScene}
      renderTabBar={(tabView) => <TabBar {...tabView} {...tabBar} />}
      keyboardDismissMode="on-drag"
      style={useTheme().scrollableTabs.tabViewContainer}
    />
  );
}
