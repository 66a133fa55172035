import { notices } from '@core/notices/tell';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp, sendEvent } from '@vd/app/testing/renderInApp';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import dayjs from 'dayjs';
import { View } from 'react-native';
import { listingsOf } from '../../../../../sandbox/data/listings';
import { ListingPerformanceScreen } from './ListingPerformanceScreen';

jest.mock('@core/sheets/BottomModalWrapper');

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

/** Similar listings ask for less than this one, and are seen more often. */
const tooDear = () =>
  listingsOf(sandbox.world).find(({ id, status }) => status === 'ACT' && id % 3 === 1);

/** The screen of an active listing, which another listing was looked at before. */
async function open({ isInMyListings = true } = {}) {
  const store = await launchWithAgent();
  if (isInMyListings) await store.listings.fetchListing({ fetchNew: true });
  store.listingPerformanceInsightsService.setListingId('1');
  store.listingPerformanceInsightsService.show({ showDateSelectorModal: true });
  const listing = tooDear();
  sandbox.requests = [];
  await renderInApp(
    store,
    <ListingPerformanceScreen route={{ params: { listingId: listing?.id ?? 0 } }} />,
  );
  return store.listingPerformanceInsightsService;
}
const asked = () =>
  sandbox.requests
    .filter(({ line }) => line.includes('/overview'))
    .map(({ line }) => new URLSearchParams(line.split('?')[1]).get('start_date'));
const choose = async (from: string, to: string) => {
  fireEvent.press(await screen.findByText(from));
  fireEvent.press(await screen.findByText(to));
};

test('the numbers are those of the period that the agent chooses', async () => {
  await open();
  await screen.findByText('Price change');
  expect(screen.queryByText('Past 30 days')).toBeNull();
  expect(asked()).toEqual([daysAgo(7)]);

  await choose('Past 7 days', 'Past 30 days');
  await waitFor(() => expect(asked()).toEqual([daysAgo(7), daysAgo(30)]));
  expect(sendEvent).toHaveBeenLastCalledWith(
    'Listing Performance Insights',
    'lpi',
    expect.objectContaining({ date_picker_selection: 'past_30_days' }),
    'Date Picker Selection',
  );
});

test('analytics learn of the visit, the advice and each number that the agent turns to', async () => {
  const store = await open();
  await screen.findByRole('button', { name: 'Adjust price' });
  fireEvent.press(screen.getByText('Views'));
  fireEvent.press(screen.getByRole('button', { name: 'About these numbers' }));

  const { listingId } = store.data;
  const sent = sendEvent.mock.calls.map(([, , properties, label]) => [properties, label]);
  expect(sent).toEqual([
    [{ action: 'lpi_landing', listingId }, 'Lpi Landing'],
    [{ action: 'price_insight_impression', listingId }, 'Price Insight Impression'],
    [
      { action: 'action_impression', listingId, action_type: 'price too high' },
      'Action Impression',
    ],
    [{ action: 'metric_click', listingId, metric: 'views' }, undefined],
    [{ action: 'learn_more_click', listingId }, 'Learn More Click'],
  ]);
});

test('a period picked on the calendar is on offer until another one is chosen', async () => {
  const store = await open();
  await choose('Past 7 days', 'Custom');
  expect(navigate).toHaveBeenCalledWith('DatePicker', {});
  expect(store.data.selectedDateInterval).toBe('7');

  act(() => {
    store.setLastSelectedDateRange('2026-12-01', '2026-12-08');
    store.setSelectedDateInterval('selected');
  });
  expect(await screen.findByText('1 Dec - 8 Dec 2026')).toBeVisible();
  await waitFor(() => expect(asked().at(-1)).toBe('2026-12-01'));

  await choose('1 Dec - 8 Dec 2026', 'Past 60 days');
  fireEvent.press(await screen.findByText('Past 60 days'));
  expect(await screen.findByText('Custom')).toBeVisible();
  expect(screen.queryByText('1 Dec - 8 Dec 2026')).toBeNull();
});

test('what cannot be read is asked for again, all with one press', async () => {
  const parts = ['/overview', '/listing-updates', '/similar-listings'];
  for (const request of parts) sandbox.faults.order({ request, status: 500 });
  const store = await open();
  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  expect(await screen.findByText('Price change')).toBeVisible();
  expect(await screen.findByText(/fewer impressions than/)).toBeVisible();
  await waitFor(() => expect(asked()).toHaveLength(2));
  await waitFor(() => expect(store.priceUpdateDates).toEqual([daysAgo(4)]));
});

test('nothing is said of a listing before its numbers are there, and no number means none', async () => {
  const overview = { totalImpressions: 7, totalViews: null };
  sandbox.faults.order({ request: '/overview', status: 200, body: { overview }, hold: true });
  const store = await open();
  await waitFor(() => expect(store.listingPriceInsightsStatus.loaded).toBe(true));
  expect(screen.getAllByText('–')).toHaveLength(3);
  expect(screen.queryByText('No price insights yet')).toBeNull();

  sandbox.faults.release();
  expect(await screen.findByText('7')).toBeVisible();
  expect(screen.getAllByText('0')).toHaveLength(2);
});

test('another price is advised, and goes out once the agent has confirmed one that holds', async () => {
  const store = await open();
  const listing = tooDear();
  const price = listing?.price ?? 0;
  const enter = async (text: string) => {
    fireEvent.changeText(await screen.findByLabelText('Asking price'), text);
    fireEvent.press(screen.getByRole('button', { name: 'Review' }));
  };
  const update = async () =>
    fireEvent.press(await screen.findByRole('button', { name: /^Update/ }));

  fireEvent.press(await screen.findByRole('button', { name: 'Adjust price' }));
  for (const unfit of ['', `${price}`]) await enter(unfit);
  expect(screen.queryByText('New price')).toBeNull();

  await enter('5');
  await update();
  expect(await screen.findByText(/can't be lower than/)).toBeVisible();
  expect(screen.getByLabelText('Asking price')).toHaveDisplayValue('5');

  await enter(`${price * 0.8}`);
  // The listing cannot be read again at once.
  sandbox.faults.order({ request: 'GET .*/listingManagement', status: 500 });
  await update();
  await waitFor(() => expect(listing?.price).toBe(price * 0.8));
  expect(await screen.findByText(/is well priced/)).toBeVisible();
  expect(store.data.showConfirmAdjustPriceModal).toBe(false);
  expect(screen.queryByRole('button', { name: 'Adjust price' })).toBeNull();
});

test('a listing that My Listings does not hold has price insights as well', async () => {
  sandbox.faults.order({ request: 'GET .*/listingManagement', status: 500 });
  await open({ isInMyListings: false });
  fireEvent.press(await screen.findByRole('button', { name: /try again/i }));

  fireEvent.press(await screen.findByRole('button', { name: 'Adjust price' }));
  const price = (tooDear()?.price ?? 0) * 0.8;
  fireEvent.changeText(await screen.findByLabelText('Asking price'), `${price}`);
  fireEvent.press(screen.getByRole('button', { name: 'Review' }));
  fireEvent.press(await screen.findByRole('button', { name: /^Update/ }));
  expect(await screen.findByText(/is well priced/)).toBeVisible();
  expect(screen.queryByText('No price insights yet')).toBeNull();
});

test('a price that is refused once the agent has left is told all the same', async () => {
  await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Adjust price' }));
  fireEvent.changeText(await screen.findByLabelText('Asking price'), '5');
  fireEvent.press(screen.getByRole('button', { name: 'Review' }));
  sandbox.faults.order({ request: 'PUT', hold: true });
  fireEvent.press(await screen.findByRole('button', { name: /^Update/ }));
  await waitFor(() => expect(sandbox.requests.at(-1)?.line).toMatch('PUT'));
  screen.unmount();
  sandbox.faults.release();
  await waitFor(() =>
    expect(notices).toEqual([
      { isFailure: true, text: expect.stringMatching(/^The price can't be lower than/) },
    ]),
  );
});

test('the tour ends at the price insights, once the agent has scrolled to them', async () => {
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((report) => report(0, 1300, 300, 100));
  const { coachmarks } = await open();
  const insights = await screen.findByText('Price insights');
  await waitFor(() => expect(coachmarks.totalSteps).toBe(4));
  act(() => {
    for (const _ of [1, 2, 3]) coachmarks.next();
  });
  fireEvent(insights, 'layout');
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(screen.queryByText('4 of 4')).toBeNull();

  fireEvent.scroll(insights, { nativeEvent: { contentOffset: { x: 0, y: 400 } } });
  fireEvent.press(await screen.findByText('Got it'));
  expect(coachmarks.isCompleted).toBe(true);
});
