import { screen } from '@testing-library/react-native';
import { PROMOTED_LISTING_POST_LISTING_CREATION } from '@vd/base/navigation/routes';
import {
  loadListings,
  openScreen,
  press,
  sandbox,
} from '@vd/features/ad-products/testing/openScreen';
import { promotedListingRoutes } from '../promotedListingRoutes';

test('a new listing is offered a campaign, beside what others promote', async () => {
  const { store, listing } = await loadListings();
  store.appState.hasPromoteMarketingMessageScreenShown = true;
  sandbox.faults.order({ request: '/totalSimilarListings', status: 200, body: { count: 1234 } });
  await openScreen(
    store,
    PROMOTED_LISTING_POST_LISTING_CREATION,
    { listing },
    promotedListingRoutes.main,
  );
  expect(await screen.findByText('Similar listings promoted now')).toBeVisible();
  expect(screen.getByText('1,234')).toBeVisible();

  await press('Next');
  expect(await screen.findByLabelText('Duration')).toBeVisible();
});
