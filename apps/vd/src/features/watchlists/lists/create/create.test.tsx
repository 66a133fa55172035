import { lazyScreen } from '@core/navigation';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  navigator,
  openScreen,
  press,
  sandbox,
  sentTo,
} from '@vd/features/ad-products/testing/openScreen';
import type { AppStore } from '@vd/state/AppStore';
import { launchWithAgent } from '@vd/state/testing/sandbox';
import { filterViewModelOf } from '../../criteria/FilterViewModel';
import { TRENDWELL_CREATE_WATCHLIST, TRENDWELL_SUMMARY } from '../../routes';
import { TrendwellSummaryScreen } from '../../summary/TrendwellSummaryScreen';
import { CreateWatchlistScreen } from './CreateWatchlistScreen';

const screens = {
  [TRENDWELL_CREATE_WATCHLIST]: { screen: lazyScreen(async () => CreateWatchlistScreen) },
  [TRENDWELL_SUMMARY]: { screen: lazyScreen(async () => TrendwellSummaryScreen) },
};

let store: AppStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  store = await launchWithAgent();
  await openScreen(store, TRENDWELL_CREATE_WATCHLIST, {}, screens);
  await press(/^Next/);
  await screen.findByDisplayValue('Property for rent');
});

test('a watchlist that could not be created can be tried again, and not created twice', async () => {
  sandbox.faults.order({ request: 'POST /realtime-notifications/v1/watchlists\\?', status: 500 });
  fireEvent.changeText(screen.getByLabelText('Name'), '');
  await press('Create watchlist');
  expect(await screen.findByText('Please enter a name')).toBeVisible();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Mrs Goh');

  await press('Create watchlist');
  await waitFor(() => expect(sentTo('v1/watchlists?')).toHaveLength(1));
  expect(screen.queryByText('Your watchlist is ready')).toBeNull();
  await press('Create watchlist');

  expect(await screen.findByText('Your watchlist is ready')).toBeVisible();
  expect(sentTo('v1/watchlists?').map(({ watchlistName }) => watchlistName)).toEqual([
    'Mrs Goh',
    'Mrs Goh',
  ]);

  sandbox.faults.order({ request: 'PATCH /realtime-notifications', status: 500 });
  const alerts = () => screen.getByRole('switch', { name: 'New listings' });
  fireEvent.press(alerts());
  expect(alerts()).toBeChecked();
  await waitFor(() => expect(alerts()).not.toBeChecked());
});

test('criteria that a watchlist has already are not saved again', async () => {
  await press('Create watchlist');
  await press('Done');
  await waitFor(() => expect(screen.queryByText('Your watchlist is ready')).toBeNull());
  expect(filterViewModelOf(store).searchCriteria.values.listingType).toBe('rent');

  navigator.current?.dispatch({
    type: 'NAVIGATE',
    payload: { name: TRENDWELL_CREATE_WATCHLIST },
  });
  await press(/^Next/);

  expect(await screen.findByText('You already have this watchlist')).toBeVisible();
  fireEvent.press(screen.getByText('Sale'));
  await waitFor(() => expect(screen.queryByText('You already have this watchlist')).toBeNull());
});
