import { useBrowserHistory } from '@core/navigation';
import { crashReports } from '@platform/crash-reports';
import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { useAnalytics } from '@vd/shell/analytics';
import { ROUTE_NAME_TO_ANALYTICS_SCREEN } from '@vd/shell/constants/ROUTE_NAME_TO_ANALYTICS_SCREEN';
import { useTheme } from '@vd/shell/theme';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { NavigationService } from './NavigationService';

interface Props extends PropsWithChildren {
  initialState?: InitialState;
}

/** The one navigation container. It counts page views, and lets code outside the screens navigate. */
export function TracableNativationController({ initialState, children }: Props) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const lastRoute = useRef<string>(undefined);
  const { pageViewAnalytics } = useAnalytics();
  const { background } = useTheme().colors;

  useEffect(() => {
    NavigationService.setTopLevelNavigator(container.current);
    crashReports.followNavigation(container);
  }, []);

  useBrowserHistory(container);

  const focusedRoute = () => container.current?.getCurrentRoute()?.name;

  const countPageView = () => {
    const route = focusedRoute();
    const screen = route && ROUTE_NAME_TO_ANALYTICS_SCREEN[route];
    if (screen && route !== lastRoute.current) pageViewAnalytics.sendPageView(screen);
    lastRoute.current = route;
  };

  return (
    <NavigationContainer
      ref={container}
      initialState={initialState}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
      documentTitle={{ enabled: false }}
      // Code outside the screens names a tab or page alone, wherever the agent is.
      navigationInChildEnabled
      onReady={() => {
        lastRoute.current = focusedRoute();
      }}
      onStateChange={countPageView}
    >
      {children}
    </NavigationContainer>
  );
}
