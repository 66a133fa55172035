/*
 * Mounts the insights of a listing against fake services and checks loading, retrying, changing
 * listings and analytics. Most tests stub the navigation object; the one with stacked screens runs
 * a real native stack, because focus has to move between them. Services and store are made anew
 * before each test, while the mocks at the top are shared by the tests.
 */
import { initializeI18n } from '@core/i18n';
import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { type SegmentClient, SegmentProvider, segmentClient } from '@platform/analytics';
import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationContext,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { onNavigateToLeadsAtom } from './state';
import { UnifiedLPINavigator } from './UnifiedLPINavigator';

const track = jest.fn<Promise<void>, Parameters<SegmentClient['track']>>(async () => {});
/**
 * useFocusEffect works with this stub: isFocused being true runs its callback at once, and
 * addListener has to return a function that unsubscribes.
 */
const navigation = {
  canGoBack: () => true,
  goBack: jest.fn(),
  isFocused: () => true,
  addListener: () => () => {},
};
const onNavigateToLeads = jest.fn();
const onError = jest.fn();

let services: FakeServices;
let store: ReturnType<typeof createStore>;

/**
 * Two calls differ in the listing alone, so a rerender keeps the same navigator mounted and
 * changes its visit through listingId.
 */
const insightsOf = (listingId: string) => (
  <Provider store={store}>
    <SegmentProvider client={{ ...segmentClient, track }}>
      <NavigationContext value={navigation as never}>
        <UnifiedLPINavigator
          listingId={listingId}
          agentId="7"
          entrySource="alo"
          packageType="PREMIUM"
          onNavigateToLeads={onNavigateToLeads}
          onError={onError}
        />
      </NavigationContext>
    </SegmentProvider>
  </Provider>
);

/**
 * An answer is a function that returns the body, here a title with its English text.
 */
const titled = (en: string) => () => ({ title: { en } });

beforeEach(async () => {
  await initializeI18n('en-SG');
  services = new FakeServices();
  store = createStore();
  setUpContainer(store, services.container());
});

test('a listing that did not load is asked for again, or left', async () => {
  // No answer is set for listing 9 yet, so the load fails and the retry button appears.
  render(insightsOf('9'));
  const retry = await screen.findByText('Retry');
  expect(onError).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  // Set between the failure and the press, so the second request finds the listing.
  services.answers['/v5/listings/9'] = titled('Sunny flat');
  fireEvent.press(retry);

  expect((await screen.findAllByText('Sunny flat')).length).toBeGreaterThan(0);
  expect(screen.queryByText("Couldn't load this listing")).toBeNull();
});

test('a link may bring another listing to the open screen', async () => {
  services.answers = {
    '/v5/listings/9': titled('Sunny flat'),
    '/v5/listings/10': titled('Quiet house'),
  };
  const { rerender } = render(insightsOf('9'));
  await screen.findAllByText('Sunny flat');

  // The navigator draws nothing until the new visit has come to the front, so the screen of
  // listing 9 unmounts before that of listing 10 mounts.
  rerender(insightsOf('10'));

  await screen.findAllByText('Quiet house');
  expect(screen.queryByText('Sunny flat')).toBeNull();
  // The atom must hold the callback itself. Given bare to the setter it would have been called as
  // an updater, which the next check rules out.
  expect(store.get(onNavigateToLeadsAtom)).toBe(onNavigateToLeads);
  expect(onNavigateToLeads).not.toHaveBeenCalled();
});

test('a listing is back once the insights of another that lay over it are left', async () => {
  services.answers = {
    '/v5/listings/9': titled('Sunny flat'),
    '/v5/listings/10': titled('Quiet house'),
  };
  const Stack = createNativeStackNavigator<Record<string, undefined>>();
  const host = createNavigationContainerRef<Record<string, undefined>>();
  const move = (action: Parameters<typeof host.dispatch>[0]) => act(() => host.dispatch(action));
  // Returns a render function, as Stack.Screen takes it for a child. Each screen mounts a
  // navigator of its own, with its own useId.
  const insights = (listingId: string) => () => (
    <UnifiedLPINavigator listingId={listingId} agentId="7" onNavigateToLeads={onNavigateToLeads} />
  );
  render(
    <Provider store={store}>
      <NavigationContainer ref={host}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="first">{insights('9')}</Stack.Screen>
          <Stack.Screen name="calendar">{() => null}</Stack.Screen>
          <Stack.Screen name="second">{insights('10')}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Screens beneath the top one count as hidden, and the queries would skip them without this
  // option.
  const hidden = { includeHiddenElements: true };
  await screen.findAllByText('Sunny flat');
  move(StackActions.push('calendar'));
  // The calendar holds no insights and claims no front visit, so listing 9 stays mounted under it.
  expect(screen.queryAllByText('Sunny flat', hidden)).not.toEqual([]);

  move(StackActions.push('second'));
  await screen.findAllByText('Quiet house');
  // Listing 10 took the front visit on focus, and the first navigator now returns null although
  // its screen is still in the stack.
  expect(screen.queryAllByText('Sunny flat', hidden)).toEqual([]);
  // Focus returns to the first screen, whose focus effect claims the front again.
  move(StackActions.popToTop());

  await screen.findAllByText('Sunny flat');
  expect(screen.queryAllByText('Quiet house', hidden)).toEqual([]);
});

test('the visit is reported once, and the numbers once they show', async () => {
  // The mock is shared, and the earlier tests have reported visits of their own to it.
  track.mockClear();
  services.answers = {
    '/v5/listings/9': titled('Sunny flat'),
    '/overview': () => ({ overview: { totalViews: 3, trendData: [] } }),
  };

  render(insightsOf('9'));

  // The landing comes first and the impression after the overview has loaded, so the test waits
  // for both.
  await waitFor(() => expect(track).toHaveBeenCalledTimes(2));
  const context = { agentId: '7', listing_id: '9', packageType: 'PREMIUM', language: 'en' };
  // toMatchObject lets the events carry further fields, but the list of calls must have exactly
  // these two, in this order.
  expect(track.mock.calls).toMatchObject([
    [
      'unified_lpi',
      { action: 'lpi_landing', eventData: { entry_source: 'alo' }, metaData: context },
    ],
    ['unified_lpi', { action: 'performance_overview_impression', metaData: context }],
  ]);
});
