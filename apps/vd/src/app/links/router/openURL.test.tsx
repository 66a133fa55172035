/*
 * Runs openURL against real navigators of React Navigation and compares the resulting tree, drawn
 * as text. The navigators nest like those of the app, but their screens are empty. Each test
 * starts with UnifiedLpi open over the main modals, which shows whether a route replaces
 * everything or lies on top. The fake timers and the entry in navigators stand for an open editor
 * that must first be let go.
 */
import { Config } from '@core/env';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { navigators } from '@vd/base/navigation/openEditor';
import type { ComponentType } from 'react';
import { openURL } from './openURL';

const Screen = () => null;

/** A navigator with the given screens; those without a component are empty. */
function navigatorOf(
  { Navigator, Screen: Route }: ReturnType<typeof createNativeStackNavigator>,
  screens: Record<string, ComponentType | undefined>,
) {
  return () => (
    <Navigator>
      {Object.entries(screens).map(([name, component = Screen]) => (
        <Route key={name} name={name} component={component} />
      ))}
    </Navigator>
  );
}
/**
 * The undefined values matter: the default component in navigatorOf applies only to them.
 */
const empty = (...names: string[]) => Object.fromEntries(names.map((name) => [name, undefined]));

/**
 * The cast lets a tab navigator pass where the type of a stack is expected; navigatorOf uses only
 * Navigator and Screen, which both have.
 */
const Tabs = navigatorOf(
  createBottomTabNavigator() as never,
  empty('Home', 'List', 'ApexaAgent', 'Leads', 'Insights', 'Tools', 'More'),
);
/**
 * The tabs are a screen called Main inside a navigator that is itself the screen Main of
 * MainModals, hence "Main[Main[...]]" in the drawings.
 */
const Main = navigatorOf(createNativeStackNavigator(), {
  Main: Tabs,
  ...empty('AgentRatingReview', 'NotificationCenter', 'EditProfile', 'ListingPerformance'),
  ...empty('BuyAdCredits'),
});
const MainModals = navigatorOf(createNativeStackNavigator(), {
  Main,
  ...empty('EditListing'),
});
const Watchlists = navigatorOf(
  createNativeStackNavigator(),
  empty('TrendwellListScreen', 'TrendwellNotifications'),
);
/**
 * There is no Outage or Announcement screen here; the table below expects both names to end at
 * Web.
 */
const Root = navigatorOf(createNativeStackNavigator(), {
  MainModals,
  TrendwellStack: Watchlists,
  ...empty('Web', 'LeadsDetail', 'UnifiedLpi'),
});

const container = createNavigationContainerRef<ParamListBase>();

/** What lies where: "Main[Main[Leads]]". Of the tabs, only the chosen one. */
const draw = (state?: NavigationState | PartialState<NavigationState>): string => {
  // A tab navigator keeps all its tabs in routes, so only the one at index is drawn; in a stack
  // each route really lies there. A screen whose inner navigator has no state yet is drawn by its
  // bare name.
  const { routes = [], index, type } = state ?? {};
  return routes
    .filter((_, place) => type !== 'tab' || place === index)
    .map(({ name, state: inner }) => (inner ? `${name}[${draw(inner)}]` : name))
    .join(' ');
};
const drawn = () => draw(container.getRootState());
/**
 * Wrapped in act so that the updates are done before drawn reads the tree.
 */
const open = (route: string, params?: object) => act(() => openURL(route, params));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(); // of "Main" in "Main", which links count on
  render(
    <NavigationContainer ref={container} navigationInChildEnabled>
      <Root />
    </NavigationContainer>,
  );
  // The service must know the container before it can navigate, and the container must be rendered
  // first.
  NavigationService.setTopLevelNavigator(container);
  act(() => NavigationService.navigate('UnifiedLpi'));
});

afterEach(() => {
  // This entry lives in a module and would outlast the test: the next one would then wait for an
  // editor that is not there.
  navigators.EditListing = undefined;
  jest.useRealTimers();
});

const home = 'MainModals[Main[Main[Home]]]';
const params = { id: 7 };

// The third column holds the parameters that the screen should receive when they differ from the
// ones sent: web pages gain useSafe, and NotificationCenter gets an empty object. Names match in
// any case, as LIST and apexaagent show. Rows without UnifiedLpi in the tree are routes that
// replace what was open.
test.each<[string, string, object?]>([
  ['home', home],
  ['LIST', 'MainModals[Main[Main[List]]]'],
  ['apexaagent', 'MainModals[Main[Main[ApexaAgent]]]'],
  ['Insights', 'MainModals[Main[Main[Insights]]]'],
  ['Leads', 'MainModals[Main[Main[Leads]]]'],
  ['EditListing', 'MainModals[Main[Main[Home]] EditListing]'],
  ['AgentRatingReview', 'MainModals[Main[Main[Home] AgentRatingReview]]'],
  ['EditProfile', 'MainModals[Main[Main[Home] EditProfile]]'],
  ['ListingPerformance', 'MainModals[Main[Main[Home] ListingPerformance]]'],
  ['NotificationCenter', 'MainModals[Main[Main[Home] NotificationCenter]]', {}],
  ['Payment', 'MainModals[Main[Main[Home] BuyAdCredits]]'],
  ['Dashboard', home],
  ['TrendwellListScreen', 'MainModals[Main[Main[Tools]]] TrendwellStack[TrendwellListScreen]'],
  [
    'TrendwellNotifications',
    'MainModals[Main[Main[Tools]]] TrendwellStack[TrendwellListScreen TrendwellNotifications]',
  ],
  ['web', `${home} UnifiedLpi Web`, { id: 7, useSafe: true }],
  ['Outage', `${home} UnifiedLpi Web`, { id: 7, useSafe: true }],
  ['Announcement', `${home} UnifiedLpi Web`, { id: 7, useSafe: true }],
  ['LeadsDetail', `${home} UnifiedLpi LeadsDetail`],
])('%s opens %s', (route, tree, received = params) => {
  open(route, params);

  expect(drawn()).toBe(tree);
  expect(container.getCurrentRoute()?.params).toEqual(received);
});

// Tools is a real tab but cannot be opened by its name. The name constructor exists on every plain
// object, so a careless lookup in a table would find something.
test.each(['', 'Tools', 'constructor'])('the name %j opens nothing', (name) => {
  open(name);

  expect(drawn()).toBe(`${home} UnifiedLpi`);
});

test('in Thailand watchlists lie over another tab', () => {
  // The country is read from the shared Config, so it is set back at the end; other tests expect
  // the watchlists over Tools.
  jest.replaceProperty(Config, 'COUNTRY', 'th');

  open('TrendwellListScreen');

  expect(drawn()).toBe('MainModals[Main[Main[More]]] TrendwellStack[TrendwellListScreen]');
  jest.replaceProperty(Config, 'COUNTRY', 'sg');
});

test('going back to a tab closes everything over the tabs', () => {
  open('EditProfile');
  open('Web');

  // The void drops the result of showTab, so that act receives nothing from its callback.
  act(() => void NavigationService.showTab('List'));

  expect(drawn()).toBe('MainModals[Main[Main[List]]]');
});

test('before there is a container nothing happens', () => {
  // Only the service loses the container; it stays mounted, so drawn can still show that nothing
  // moved.
  NavigationService.setTopLevelNavigator(null);

  for (const route of ['Home', 'List', 'Web', 'TrendwellListScreen']) open(route);

  expect(drawn()).toBe(`${home} UnifiedLpi`);
});

// Cutting the last bracket from home makes room inside MainModals, where the editor lies beside
// the tabs.
test.each<[string, string]>([
  ['List', 'MainModals[Main[Main[List]]]'],
  ['ApexaAgent', 'MainModals[Main[Main[ApexaAgent]]]'],
  ['EditListing', `${home.slice(0, -1)} EditListing]`],
])('%s waits until the agent lets an open editor go', (route, tree) => {
  open('Home');
  const setParams = jest.fn();
  navigators.EditListing = { setParams };

  open(route, params);
  expect(drawn()).toBe(home);

  act(() => {
    setParams.mock.lastCall[0].onForceDismiss();
    jest.advanceTimersByTime(299);
  });
  // After the dismissal the two tabs are open by 299 ms, but a new editor is not; it appears at
  // 300 ms.
  expect(drawn()).toBe(route === 'EditListing' ? home : tree);
  act(() => jest.advanceTimersByTime(1));
  expect(drawn()).toBe(tree);
  expect(container.getCurrentRoute()?.params).toEqual(params);
});

test('the list also opens where the editor lay over something else', () => {
  open('EditProfile');
  // This editor lets go at once, so no timer has to be moved before the list is checked. The
  // callback is optional because setParams may be called without one.
  navigators.EditListing = {
    setParams: ({ onForceDismiss }: { onForceDismiss?(): void }) => onForceDismiss?.(),
  };

  open('List', params);

  expect(drawn()).toBe('MainModals[Main[Main[List]]]');
  expect(container.getCurrentRoute()?.params).toEqual(params);
});

// The list is already in front when the second call comes, so what is checked is that the new
// queryParams reach it.
test('a list that lies under the editor only gets its parameters', () => {
  open('List');
  navigators.EditListing = {
    setParams: ({ onForceDismiss }: { onForceDismiss?(): void }) => onForceDismiss?.(),
  };

  open('List', { queryParams: { listingStatus: 'DRAFT' } });

  expect(container.getCurrentRoute()).toMatchObject({
    name: 'List',
    params: { queryParams: { listingStatus: 'DRAFT' } },
  });
});
