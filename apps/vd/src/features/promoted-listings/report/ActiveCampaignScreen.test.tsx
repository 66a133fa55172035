import { screen, waitFor } from '@testing-library/react-native';
import { PROMOTED_LISTING_ACTIVE_CAMPAIGN } from '@vd/base/navigation/routes';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import {
  loadListings,
  openScreen,
  press,
  sandbox,
} from '@vd/features/ad-products/testing/openScreen';
import { campaignsOf } from '../../../../../../sandbox/data/campaigns';
import { promotedListingRoutes } from '../promotedListingRoutes';

async function startWithCampaign() {
  const { store } = await loadListings();
  const promotions = promotedListingServiceOf(store);
  await promotions.fetchCampaignListingStatuses();
  const campaign = campaignsOf(sandbox.world).find(({ listingId }) =>
    promotions.isActivePromotedListing(listingId),
  );
  if (!campaign) throw new Error('The sandbox promotes no listing.');
  const openReport = () =>
    openScreen(
      store,
      PROMOTED_LISTING_ACTIVE_CAMPAIGN,
      { listingId: campaign.listingId },
      promotedListingRoutes.main,
    );
  return { promotions, campaign, openReport };
}

test('a listing whose campaign has ended meanwhile can be promoted again', async () => {
  const { promotions, campaign, openReport } = await startWithCampaign();
  campaign.statusCode = 'completed';
  await openReport();
  expect(await screen.findByText('This campaign has ended.')).toBeVisible();
  await waitFor(() => expect(promotions.isActivePromotedListing(campaign.listingId)).toBe(false));
});

test('a campaign whose priority nobody names can be stopped, and changed at the one that is shown', async () => {
  const { promotions, campaign, openReport } = await startWithCampaign();
  const { id: campaignId, listingId } = campaign;
  const [startDate, endDate] = ['2026-01-02', '2026-01-09'];
  sandbox.faults.order({
    request: '/campaignReports',
    status: 200,
    body: [{ campaignId, listingId, statusCode: 'active', startDate, endDate, budgetValue: 5 }],
  });
  await openReport();
  expect(await screen.findByRole('button', { name: 'Stop campaign' })).toBeEnabled();

  await press('Edit campaign');
  await screen.findByRole('button', { name: /restart/ });
  expect(promotions.selectedCampaignConfig).toMatchObject({
    priorityLabel: 'medium',
    priorityIndex: 1,
  });
});
