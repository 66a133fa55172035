import { lazyScreen } from '@core/navigation';
import { DeeplinkWhatsapp } from '@platform/external-apps';
import { links } from '@platform/links';
import { sharing } from '@platform/sharing';
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  TRENDWELL_ALERT_SETTINGS,
  TRENDWELL_NOTIFICATIONS,
  TRENDWELL_STACK,
} from '@vd/base/navigation/routes';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import {
  navigator,
  openScreen,
  sandbox,
  sendEvent,
} from '@vd/features/ad-products/testing/openScreen';
import { ActivityIndicator } from 'react-native';
import { watchlistsOf } from '../../../../../../sandbox/data/watchlists';
import { watchlistNotificationServiceOf } from '../stores/WatchlistNotificationsService';
import { TrendwellStack } from '../TrendwellStack';
import { TrendwellAlertSettingsScreen } from './settings/TrendwellAlertSettingsScreen';
import { TrendwellNotificationsScreen } from './TrendwellNotificationsScreen';

jest.mock('@core/sheets/BottomModalWrapper');

const screens = {
  [TRENDWELL_NOTIFICATIONS]: { screen: lazyScreen(async () => TrendwellNotificationsScreen) },
  [TRENDWELL_ALERT_SETTINGS]: { screen: TrendwellAlertSettingsScreen },
};

let store: AppStore;

beforeEach(async () => {
  jest.restoreAllMocks();
  store = await launchWithAgent();
  store.appState.hasTrendwellNotificationsOnboardingBeenShown = true;
});

async function openWatchlist() {
  const watchlistId = watchlistsOf(sandbox.world)[0]?.watchlistId;
  await openScreen(store, TRENDWELL_NOTIFICATIONS, { watchlistId }, screens);
  await screen.findByText('Latest updates');
  return watchlistId;
}

/** The payloads of an event. */
const payloads = (event: string) =>
  sendEvent.mock.calls
    .filter(([, name]) => name === event)
    .map(([, , properties]) => JSON.parse(properties.eventPayLoad));

test('without the right to price changes they are locked, and lead to a bigger package and back', async () => {
  store.features.data = { 'deskora-app-entitlement': true };
  const watchlistId = watchlistsOf(sandbox.world)[0]?.watchlistId;
  await openScreen(
    store,
    TRENDWELL_STACK,
    { screen: TRENDWELL_NOTIFICATIONS, params: { watchlistId } },
    { [TRENDWELL_STACK]: { screen: TrendwellStack } },
  );
  expect(await screen.findByText('30 new listings')).toBeVisible();
  expect(screen.queryByText('All')).toBeNull();

  fireEvent.press(screen.getByText('price changes'));
  expect(await screen.findByText('Contact us to upgrade')).toBeVisible();
  act(() => navigator.current?.goBack());

  expect(await screen.findByText('30 new listings')).toBeVisible();
  expect(watchlistNotificationServiceOf(store).filters.type).toEqual([]);
});

test('a call and a chat open whatever the services say, and count as enquiries', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const chat = jest.spyOn(DeeplinkWhatsapp, 'link').mockResolvedValue(undefined as never);
  await openWatchlist();
  sandbox.faults.order({ request: 'enquiryDate', status: 500 });

  fireEvent.press(screen.getAllByText('Call')[0] as never);
  expect(open.mock.lastCall?.[0]).toMatch(/^tel:/);
  fireEvent.press(screen.getAllByText('WhatsApp')[0] as never);
  expect(chat.mock.lastCall?.[0].message).toContain('Mei%20Lin%20Tan');

  expect(await screen.findByText(/^Contacted on/)).toBeVisible();
  const sent = sandbox.requests.filter(({ line }) => /lead-management\/leads\?/.test(line));
  expect(sent.map(({ body }) => JSON.parse(body ?? '').contactSource)).toEqual([
    'CALL',
    'WHATSAPP',
  ]);
  await waitFor(() => expect(sent.map(({ status }) => status)).toEqual([200, 200]));
  expect(payloads('trendwell_listing_cta_click').map(({ cta }) => cta)).toEqual([
    'call',
    'whatsapp',
  ]);
});

test('an agent is asked about a listing without a title by its address', async () => {
  const chat = jest.spyOn(DeeplinkWhatsapp, 'link').mockResolvedValue(undefined as never);
  const listingDetails = { listingId: 7, address: '7 Cactus Lane', agent: { mobile: '91234567' } };
  const notifications = [{ notificationId: 'a', type: 'listing_addition', listingDetails }];
  const body = { isSuccess: true, data: { notifications } };
  sandbox.faults.order({ request: 'watchlists/notifications\\?', status: 200, body });
  await openWatchlist();

  fireEvent.press(await screen.findByText('WhatsApp'));

  expect(decodeURIComponent(chat.mock.lastCall?.[0].message ?? '')).toContain(
    'co-broking 7 Cactus Lane: ',
  );
});

test('a new name that was not saved is forgotten with its sheet', async () => {
  await openWatchlist();
  const openRename = async () => {
    fireEvent.press(screen.getByLabelText('Manage watchlist'));
    fireEvent.press(await screen.findByText('Rename'));
    return screen.findByLabelText('Name');
  };
  fireEvent.changeText(await openRename(), 'Somebody else');
  fireEvent.press(screen.getByLabelText('Close'));
  await waitFor(() => expect(screen.queryByLabelText('Name')).toBeNull());

  expect(await openRename()).toHaveDisplayValue('Mrs Lim: condo to buy');
});

test('links are shared by name, and only a link that was shared counts', async () => {
  const share = jest.spyOn(sharing, 'share').mockResolvedValueOnce({ isShared: false });
  const watchlistId = await openWatchlist();
  fireEvent.press(screen.getByText('Share'));

  fireEvent.press(await screen.findByText('Share new listings'));
  await waitFor(() => expect(share).toHaveBeenCalledTimes(1));
  expect(share.mock.lastCall?.[0]).toEqual({
    title: 'Mrs Lim: condo to buy | Share new listings',
    url: expect.stringContaining(`/trendwell/${watchlistId}?filter=listing_addition`),
  });
  share.mockResolvedValueOnce({ isShared: true, app: 'Mail' });
  fireEvent.press(screen.getByText('Share price changes'));

  await waitFor(() =>
    expect(payloads('trendwell_watchlist_share_success')).toEqual([
      { App: 'Mail', watchlist_id: watchlistId, watchlist_type: 'price_changes_update' },
    ]),
  );
});

test.each([
  ['told', {}, 1],
  ['not waited for when there are no criteria', { selectionCriteria: {} }, 0],
])('how many listings there are on the portal is %s', async (_, changes, counted) => {
  const [watchlist] = watchlistsOf(sandbox.world);
  if (!watchlist) throw new Error('The sandbox has no watchlist.');
  Object.assign(watchlist, changes);
  await openWatchlist();

  fireEvent.press(screen.getByText(watchlist.selectionCriteriaText));

  expect(await screen.findByText('Open the search')).toBeVisible();
  await waitFor(() => expect(screen.queryAllByText(/^[\d,]+ listings?:$/)).toHaveLength(counted));
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(0));
});

test('a watchlist that is gone says so, one that cannot be loaded offers to try again', async () => {
  sandbox.faults.order({ request: 'watchlists/notifications', status: 404 });
  await openScreen(
    store,
    TRENDWELL_NOTIFICATIONS,
    { watchlistId: watchlistsOf(sandbox.world)[0]?.watchlistId },
    screens,
  );
  fireEvent.press(await screen.findByText('Refresh'));
  await screen.findByText('Latest updates');

  act(() => navigator.current?.dispatch(CommonActions.setParams({ watchlistId: 'gone' })));

  expect(await screen.findByText('This watchlist has been deleted.')).toBeVisible();
});

test('the daily summary and the alerts are turned off only once the service says so', async () => {
  await openScreen(store, TRENDWELL_ALERT_SETTINGS, {}, screens);
  const summary = () => screen.getByRole('switch');
  await waitFor(() => expect(summary()).toBeEnabled());
  sandbox.faults.order({ request: 'summary/settings', status: 500 });

  fireEvent.press(summary());
  await waitFor(() => expect(summary()).toBeEnabled());
  expect(summary()).toBeChecked();
  fireEvent.press(summary());
  await waitFor(() => expect(summary()).not.toBeChecked());
  expect(payloads('trendwell_summary_setting_toggle')).toEqual([
    { watchlist_summary_toggle: 'off' },
  ]);

  fireEvent.press(screen.getByText('Turn off for all watchlists'));
  fireEvent.press(await screen.findByText('Yes'));
  await waitFor(() => expect(watchlistsOf(sandbox.world)[0]?.notifyOn.listingAddition).toBe(false));
});
