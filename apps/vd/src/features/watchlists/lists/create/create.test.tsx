import { lazyScreen } from '@core/navigation';
import { isHeldUp } from '@platform/presses/testing/isHeldUp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { MAIN, TRENDWELL_CREATE_WATCHLIST, TRENDWELL_SUMMARY } from '@vd/base/navigation/routes';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { trendwellServiceOf } from '@vd/domain/watchlists/TrendwellService';
import {
  navigator,
  openScreen,
  press,
  sandbox,
  sentTo,
} from '@vd/features/ad-products/testing/openScreen';
import { filterViewModelOf } from '../../criteria/FilterViewModel';
import { createWatchlistServiceOf } from '../../stores/CreateWatchlistService';
import { TrendwellSummaryScreen } from '../../summary/TrendwellSummaryScreen';
import { CreateWatchlistScreen } from './CreateWatchlistScreen';

const screens = {
  [TRENDWELL_CREATE_WATCHLIST]: { screen: lazyScreen(async () => CreateWatchlistScreen) },
  [TRENDWELL_SUMMARY]: { screen: lazyScreen(async () => TrendwellSummaryScreen) },
};

let store: AppStore;

const openForm = () =>
  act(async () =>
    navigator.current?.dispatch({
      type: 'NAVIGATE',
      payload: { name: TRENDWELL_CREATE_WATCHLIST },
    }),
  );

/** Does not wait for what the press begins. */
const begin = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
};

const isAsked = (line: string) =>
  waitFor(() => expect(sandbox.requests.some((request) => request.line.includes(line))).toBe(true));

beforeEach(async () => {
  jest.restoreAllMocks();
  store = await launchWithAgent();
  await openScreen(store, TRENDWELL_CREATE_WATCHLIST, {}, screens);
  // Before the listings are counted, the criteria may still change.
  fireEvent.press(await screen.findByRole('button', { name: /^Next .\d/ }));
  await screen.findByDisplayValue('Property for rent');
});

test('a watchlist that could not be created can be tried again, and not created twice', async () => {
  sandbox.faults.order({ request: 'POST /realtime-notifications/v1/watchlists\\?', status: 400 });
  fireEvent.changeText(screen.getByLabelText('Name'), '');
  await press('Create watchlist');
  expect(await screen.findByText('Please enter a name')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Mrs Goh');

  await press('Create watchlist');
  expect(await screen.findByText(/could not be created/)).toBeVisible();
  expect(screen.queryByText('Your watchlist is ready')).toBeNull();
  await press('Create watchlist');

  expect(await screen.findByText('Your watchlist is ready')).toBeVisible();
  expect(screen.queryByText(/could not be created/)).toBeNull();
  expect(sentTo('v1/watchlists?').map(({ watchlistName }) => watchlistName)).toEqual([
    'Mrs Goh',
    'Mrs Goh',
  ]);

  sandbox.faults.order({ request: 'PATCH /realtime-notifications', status: 500 });
  const alerts = () => screen.getByRole('switch', { name: 'New listings' });
  fireEvent.press(alerts());
  expect(alerts()).toBeChecked();
  await waitFor(() => expect(alerts()).not.toBeChecked());
  // Said once is enough.
  expect(screen.queryByText('Your watchlist "Mrs Goh" is ready')).toBeNull();
});

test('the second press on what opens the name or the alerts passes over neither', async () => {
  await press('Back');
  let time = performance.now() + 1000;
  jest.spyOn(performance, 'now').mockImplementation(() => time);
  expect(isHeldUp()).toBe(false);
  await press(/^Next/);
  await screen.findByLabelText('Name');
  expect(isHeldUp()).toBe(true);

  time += 1000;
  expect(isHeldUp()).toBe(false);
  await press('Create watchlist');
  await screen.findByText('Your watchlist is ready');
  expect(isHeldUp()).toBe(true);
});

test('criteria that were filled in are not thrown away without a question', async () => {
  await press('Back');
  fireEvent.press(await screen.findByText('Studio'));
  await press('Close');
  await press('Cancel');
  expect(screen.getByText('Listing type')).toBeVisible();

  await press('Close');
  await press('Leave');
  await waitFor(() => expect(screen.queryByText('Listing type')).toBeNull());
});

test('a name that the agent has typed outlives a change of the criteria, a proposed one does not', async () => {
  const changeTo = async (listingType: string) => {
    await press('Back');
    fireEvent.press(screen.getByText(listingType));
    await press(/^Next/);
  };
  await changeTo('Sale');
  fireEvent.changeText(await screen.findByDisplayValue('Property for sale'), 'Mrs Goh');

  await changeTo('Rent');

  expect(await screen.findByDisplayValue('Mrs Goh')).toBeVisible();
});

test('criteria that a watchlist has already are not saved again', async () => {
  await press('Create watchlist');
  await press('Done');
  await waitFor(() => expect(screen.queryByText('Your watchlist is ready')).toBeNull());
  expect(filterViewModelOf(store).searchCriteria.values.listingType).toBe('rent');

  await openForm();
  await press(/^Next/);

  expect(await screen.findByText('You already have this watchlist')).toBeVisible();
  fireEvent.press(screen.getByText('Sale'));
  await waitFor(() => expect(screen.queryByText('You already have this watchlist')).toBeNull());
});

test('a watchlist that a link has led away from is not gone on with', async () => {
  await act(async () => navigator.current?.resetRoot({ routes: [{ name: MAIN }] }));

  await openForm();

  expect(await screen.findByText('Listing type')).toBeVisible();
});

test('an answer for a flow that has been closed leads nowhere', async () => {
  sandbox.faults.order({ request: 'POST /realtime-notifications/v1/watchlists\\?', hold: true });
  await begin('Create watchlist');
  await isAsked('v1/watchlists?');
  await press('Close');
  await act(async () => sandbox.faults.release());
  expect(await screen.findByText('Your watchlist "Property for rent" is ready')).toBeVisible();
  expect(trendwellServiceOf(store).agentHasWatchlists).toBe(true);
  expect(navigator.current?.getRootState()?.routes.map(({ name }) => name)).toEqual([MAIN]);

  await openForm();
  fireEvent.press(await screen.findByText('Sale'));
  sandbox.faults.order({ request: 'getMetaData', hold: true });
  sandbox.requests = [];
  await begin(/^Next/);
  await isAsked('getMetaData');
  fireEvent.press(screen.getByText('Rent'));
  await act(async () => sandbox.faults.release());
  await waitFor(() => expect(createWatchlistServiceOf(store).fetchInfo.loading).toBe(false));
  expect(screen.getByText('Listing type')).toBeVisible();
});

test('the number of listings is never that of earlier criteria', async () => {
  await press('Back');
  await screen.findByRole('button', { name: /^Next \(/ });
  sandbox.requests = [];
  sandbox.faults.order({ request: '/listings/count', hold: true });

  fireEvent.press(screen.getByText('Sale'));
  await press('Next');
  await screen.findByDisplayValue('Property for sale');
  expect(screen.queryByText(/listings match$/)).toBeNull();
  await isAsked('/listings/count');
  await act(async () => sandbox.faults.release());

  expect(await screen.findByText(/^More than 300 listings match/)).toBeVisible();
});

test('places that were found for homes are not offered for commercial property', async () => {
  await press('Back');
  await store.searchOptions.getSearchSuggestions({ text: 'bed', requestType: 'residential' });
  expect(store.searchOptions.suggestions).not.toEqual([]);

  fireEvent.press(screen.getByText('Commercial'));

  expect(store.searchOptions.suggestions).toEqual([]);
});
