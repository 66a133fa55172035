import { useBrowserHistory } from '@core/navigation';
import { CONFIG } from '@orl/base/links/CONFIG';
import type { Linking } from '@orl/base/links/useBootstrapDeepLinks';
import { Colors } from '@orl/base/theme/Colors';
import { Tones } from '@orl/base/theme/Tones';
import { crashReports } from '@platform/crash-reports';
import {
  CommonActions,
  DefaultTheme,
  getActionFromState,
  getStateFromPath,
  type InitialState,
  type NavigationAction,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';

interface Props extends PropsWithChildren {
  linking: Linking;
}

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: Colors.tintColor, background: Tones.page },
};

/**
 * Where a link leads; nothing for one that belongs to no screen. What a screen may be told stands in the
 * path: from a query, others could set what the app alone gives it.
 */
function stateOf(link: string, { prefixes, config }: Linking) {
  const paths = prefixes.filter((it) => link.startsWith(it)).map((it) => link.slice(it.length));
  const path = paths.find((rest) => /^([/?#]|$)/.test(rest));
  const place = path?.replace(/[?#].*/s, '');
  return place && getStateFromPath(place, config);
}

/**
 * The navigation container, which begins with the link that opened the app and follows later ones.
 * The library's own way would write the screens into the address of a page.
 */
export function LinkedNavigation({ linking, children }: Props) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  /** Null for a start without a link. */
  const [initialState, setInitialState] = useState<InitialState | null>();

  useEffect(() => {
    linking.getInitialURL().then((link) => {
      setInitialState((link && stateOf(link, linking)) || null);
    });
    return linking.subscribe((link) => {
      const state = stateOf(link, linking);
      const action = state && getActionFromState(state, linking.config);
      if (action) container.current?.dispatch(action);
    });
  }, [linking]);

  /** A screen names a tab or a page alone; the navigator around it may not be open yet. */
  function openAround({ type, payload }: NavigationAction) {
    const { name, params }: { name?: string; params?: object } = payload ?? {};
    const place = type === 'NAVIGATE' && name && findPlace(name, params);
    if (place && place.name !== name) {
      container.current?.dispatch(CommonActions.navigate(place.name, place.params));
    }
  }

  if (initialState === undefined) return null;
  return (
    <NavigationContainer
      ref={container}
      initialState={initialState ?? undefined}
      theme={theme}
      documentTitle={{ enabled: false }}
      navigationInChildEnabled
      onUnhandledAction={openAround}
    >
      <History container={container} />
      {children}
    </NavigationContainer>
  );
}

/** The container has to be there before it is followed. */
function History({
  container,
}: {
  container: React.RefObject<NavigationContainerRef<ParamListBase> | null>;
}) {
  useBrowserHistory(container);
  useEffect(() => crashReports.followNavigation(container), [container]);
  return null;
}

interface Place {
  screens?: Record<string, unknown>;
}

interface Target {
  name: string;
  params?: object;
}

/** The way from the root stack to a route that lies in a navigator which is not open yet. */
function findPlace(
  name: string,
  params?: object,
  { screens = {} }: Place = CONFIG,
): Target | undefined {
  if (name in screens) return { name, params };
  for (const [parent, place] of Object.entries(screens)) {
    const inside: Target | undefined = findPlace(name, params, Object(place));
    if (inside) return { name: parent, params: { screen: inside.name, params: inside.params } };
  }
}
