import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  PROMOTED_LISTING_EDIT_CAMPAIGN,
  PROMOTED_LISTING_PAST_CAMPAIGNS,
} from '@vd/base/navigation/routes';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import {
  loadListings,
  navigator,
  openScreen,
  press,
  sandbox,
  sentTo,
} from '@vd/features/ad-products/testing/openScreen';
import { campaignsOf } from '../../../../../../sandbox/data/campaigns';
import { creditsOf } from '../../../../../../sandbox/data/credits';
import { promotedListingRoutes } from '../promotedListingRoutes';

const inDays = (days: number) => ({ unix: Math.floor(Date.now() / 1000) + (days + 0.5) * 86_400 });

interface Case {
  daysUntilExpire?: number;
  /** Changes how the sandbox answers. */
  prepare?: () => void;
}

async function openEditor({ daysUntilExpire = 60, prepare }: Case = {}) {
  const { store, listing } = await loadListings();
  prepare?.();
  store.appState.hasPromoteMarketingMessageScreenShown = true;
  await openScreen(
    store,
    PROMOTED_LISTING_EDIT_CAMPAIGN,
    { listing: { id: listing.id, dates: { expiry: inDays(daysUntilExpire) } } },
    promotedListingRoutes.main,
  );
  return { store, promotions: promotedListingServiceOf(store), listingId: listing.id };
}

const next = () => screen.findByRole('button', { name: 'Next' });

test.each([
  ['listing that lasts', 60, '30', 'toBeEnabled'],
  ['listing that expires before the campaign would end', 12, '12', 'toBeEnabled'],
  ['listing that expires before a campaign can end', 1, '3', 'toBeDisabled'],
] as const)('a %s is promoted for as long as it can be', async (_, days, duration, state) => {
  await openEditor({ daysUntilExpire: days });
  expect(await next())[state]();
  expect(screen.getByLabelText('Duration')).toHaveProp('value', duration);
  expect(screen.queryByText(/can run for up to 1 day/)).toBeNull();
});

test.each(['4.5', '2', '31', ''])('a campaign cannot last "%s" days', async (typed) => {
  await openEditor();
  await next();
  fireEvent.changeText(screen.getByLabelText('Duration'), typed);
  expect(await next()).toBeDisabled();
});

test('a campaign that the agent cannot pay for a day is not started', async () => {
  await openEditor({
    prepare: () => {
      creditsOf(sandbox.world).crest = 2;
    },
  });
  expect(await next()).toBeDisabled();
  expect(screen.getByText("You don't have enough Crest credits")).toBeVisible();
});

test.each([{ status: 500 }, { status: 200, body: '' }])(
  'nothing is sold while the service answers the prices with %j',
  async (answer) => {
    await openEditor({
      prepare: () => sandbox.faults.order({ request: '/campaignConfig', ...answer }),
    });
    await press('Try again');
    expect(await next()).toBeEnabled();
  },
);

test('a campaign is never that of another listing, which was promoted from a page above', async () => {
  const { promotions, listingId } = await openEditor();
  fireEvent.press(await next());
  await screen.findByRole('button', { name: 'Start campaign' });
  await act(async () => {
    navigator.dispatch(StackActions.push(PROMOTED_LISTING_PAST_CAMPAIGNS, { pastCampaigns: [] }));
  });
  act(promotions.clearCampaignConfig);
  await act(async () => navigator.goBack());

  await waitFor(() => expect(promotions.selectedListingId).toBe(listingId));
  expect(await next()).toBeEnabled();
});

test('a listing that was promoted on another device is known to be once its campaign is refused', async () => {
  const { promotions, listingId } = await openEditor();
  await press('Next');
  campaignsOf(sandbox.world).unshift({
    id: 1,
    listingId,
    priority: 'low',
    budget: 3,
    duration: 7,
    statusCode: 'active',
    startsAt: Date.now(),
  });
  await press('Start campaign');
  await press('Confirm');

  expect(await screen.findByText(/Something went wrong/)).toBeVisible();
  await waitFor(() => expect(promotions.isActivePromotedListing(listingId)).toBe(true));
});

test('a campaign is not ordered in other credits than those that the question named', async () => {
  const { store } = await openEditor();
  await press('Next');
  await press('Start campaign');
  await screen.findByRole('button', { name: 'Confirm' });
  act(() => {
    store.features.data = { ...store.features.data, 'promoted-listing-adcredits': true };
  });
  await press('Confirm');

  expect(await screen.findByText(/nothing was ordered/)).toBeVisible();
  expect(await next()).toBeEnabled();
  expect(sentTo('/campaign?')).toEqual([]);
});
