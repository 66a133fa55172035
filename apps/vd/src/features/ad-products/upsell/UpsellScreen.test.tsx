import { pauses } from '@core/lifecycle/untilAnswered';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { creditsOf } from '../../../../../../sandbox/data/credits';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import { managementOf, startProduct } from '../../../../../../sandbox/data/managedListings';
import { loadListings, openScreen, press, sandbox, sendEvent, sentTo } from '../testing/openScreen';

jest.mock('@core/sheets/BottomModalWrapper');

/** With the products that the agent has booked as the listing went live. */
async function open(...booked: string[]) {
  const { store, listing } = await loadListings(({ qualityScore }) => !!qualityScore);
  const posted = listingsOf(sandbox.world).find(({ id }) => id === listing.id);
  for (const type of posted ? booked : []) {
    startProduct(sandbox.world, managementOf(sandbox.world)(posted as never), type, 7, false);
  }
  await store.upsellService.fetchProductEligibility(`${listing.id}`);
  await openScreen(store, 'UpsellScreen', { listing });
  await screen.findByText('Up to 2.4 times more leads');
  return store;
}
const events = () => sendEvent.mock.calls.map(([, event]) => event);

test('Zippon is bought once, for the price that was shown', async () => {
  const store = await open();
  expect(screen.getByText('20 ad credits')).toBeVisible();
  sandbox.faults.order({ request: '/activate', status: 500 });
  await press('Activate');
  await press('Confirm');
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeVisible();
  expect(screen.queryByText('Zippon activated')).toBeNull();

  sandbox.requests = [];
  await press('Activate');
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  expect(await screen.findByText('Zippon activated')).toBeVisible();
  expect(screen.queryByText('Something went wrong. Please try again.')).toBeNull();
  expect(sentTo('/activate')).toMatchObject([{ expectedCredit: 20, isAuto: false }]);
  await waitFor(() => expect(store.balanceCredit.data).toBe(100));
  await waitFor(() => expect(store.upsellService.overlayState.isVisible).toBe(false));
  expect(events()).toEqual([
    'upsell_zippon_zippon_now',
    'upsell_zippon_zippon_now',
    'upsell_done_zippon_now',
  ]);
});

test('Zippon costs less where a Boost has just been booked, and is not sold twice', async () => {
  await open('boost-v2');
  expect(screen.getByText('13 ad credits')).toBeVisible();
  await press('Activate');
  await press('Confirm');
  expect(await screen.findByText('Zippon activated')).toBeVisible();

  await screen.findByText('Up to 5.00 Crest credits');
  fireEvent.press(screen.getByRole('tab', { name: 'Regular' }));
  sandbox.faults.order({ request: 'productStatus', status: 500 });
  await press('Continue without');
  await screen.findByText('Buyers and tenants can find and contact you now.');
  await waitFor(() => expect(sentTo('productStatus')).toHaveLength(2));
  expect(screen.queryByRole('button', { name: 'Activate' })).toBeNull();
});

test('Zippon is offered at its new price once the old one is refused', async () => {
  const { listings } = await open();
  await press('Activate');
  for (const posted of listingsOf(sandbox.world)) {
    if (listings.getListingById(posted.id)) {
      startProduct(sandbox.world, managementOf(sandbox.world)(posted), 'boost-v2', 7, false);
    }
  }
  await press('Confirm');
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeVisible();
  expect(await screen.findByText('13 ad credits')).toBeVisible();
});

test.each([
  ['Zippon', '/activate', 'GET /ad-products/api/v1/listing\\?'],
  ['a promotion', 'POST .*campaign', 'listingStatuses'],
])('who may have paid for %s is not told to try again', async (name, order, look) => {
  pauses.fill(0);
  await open();
  if (name !== 'Zippon') {
    fireEvent.press(screen.getByRole('tab', { name: 'Regular' }));
    await press('Continue without');
    await screen.findByText('Up to 5.00 Crest credits');
  }
  sandbox.faults.order({ request: order, isLost: true });
  sandbox.faults.order({ request: look, drop: true, times: 5 });
  await press(name === 'Zippon' ? 'Activate' : 'Promote');
  await press('Confirm');
  expect(await screen.findByText(/it may have gone through/)).toBeVisible();
});

test('an agent without the credits buys some first, where the app sells them', async () => {
  creditsOf(sandbox.world).ad = 5;
  const { profile } = await open();
  expect(await screen.findByText('5 ad credits left')).toBeVisible();
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  await press('Top up');
  expect(navigate.mock.calls).toEqual([['BuyAdCredits']]);

  act(() => {
    profile.profileData = {};
  });
  await press('Activate');
  await press('Confirm');
  expect(await screen.findByText("You don't have enough credits for this.")).toBeVisible();
  expect(sentTo('/activate')).toEqual([]);
});

test('who wants nothing more is asked once for each product, and told what it would have cost', async () => {
  await open();
  fireEvent.press(screen.getByRole('tab', { name: 'Regular' }));
  expect(await screen.findByText('No ad credits charged')).toBeVisible();
  await press('Continue without');
  expect(sendEvent.mock.lastCall?.[1]).toBe('upsell_zippon_regular_chosen');
  expect(JSON.parse(sendEvent.mock.lastCall?.[2].eventPayLoad)).toMatchObject({
    credit_value: 20,
    click_regular: 1,
    final_product: 'REGULAR',
  });
  await screen.findByText('Up to 5.00 Crest credits');
  fireEvent.press(screen.getByRole('tab', { name: 'Regular' }));
  await press('Continue without');
  expect(await screen.findByText('Buyers and tenants can find and contact you now.')).toBeVisible();
  expect(await screen.findByRole('button', { name: 'Activate' })).toBeVisible();

  jest.spyOn(NavigationService, 'getNavigatorRef').mockReturnValue(null);
  await press('Done');
  expect(await screen.findByText('How was creating this listing?')).toBeVisible();
  sendEvent.mockClear();
  await press('No');
  expect(sendEvent.mock.calls).toEqual([
    ['Feedback', 'feedback_prompt_click', { listing_id: expect.any(Number), action: 'no' }],
  ]);
  expect(screen.queryByText('How was creating this listing?')).toBeNull();
});

test('a promotion is offered next, and starts once with its usual budget', async () => {
  await open();
  fireEvent.press(screen.getByRole('tab', { name: 'Regular' }));
  await press('Continue without');
  expect(await screen.findByText('Up to 5.00 Crest credits')).toBeVisible();
  await press('Promote');
  expect(await screen.findByText('5.00 Crest credits a day')).toBeVisible();
  await press('Confirm');

  expect(await screen.findByText('Your listing is being promoted')).toBeVisible();
  expect(sentTo('/campaign?')).toMatchObject([{ budget: 5, priority: 'medium', duration: 30 }]);
  await waitFor(() => expect(sentTo('/listingStatuses')).toHaveLength(1));
  expect(await screen.findByText(/^Promoted until/)).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Promote' })).toBeNull();
});
