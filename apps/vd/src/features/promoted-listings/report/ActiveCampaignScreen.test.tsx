import { screen, waitFor } from '@testing-library/react-native';
import { PROMOTED_LISTING_ACTIVE_CAMPAIGN } from '@vd/base/navigation/routes';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { loadListings, openScreen, sandbox } from '@vd/features/ad-products/testing/openScreen';
import { campaignsOf } from '../../../../../../sandbox/data/campaigns';
import { promotedListingRoutes } from '../promotedListingRoutes';

test('a listing whose campaign has ended meanwhile can be promoted again', async () => {
  const { store } = await loadListings();
  const promotions = promotedListingServiceOf(store);
  await promotions.fetchCampaignListingStatuses();
  const campaign = campaignsOf(sandbox.world).find(({ listingId }) =>
    promotions.isActivePromotedListing(listingId),
  );
  if (!campaign) throw new Error('The sandbox promotes no listing.');
  campaign.statusCode = 'completed';

  await openScreen(
    store,
    PROMOTED_LISTING_ACTIVE_CAMPAIGN,
    { listingId: campaign.listingId },
    promotedListingRoutes.main,
  );
  expect(await screen.findByText('This campaign has ended.')).toBeVisible();
  await waitFor(() => expect(promotions.isActivePromotedListing(campaign.listingId)).toBe(false));
});
