import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import { ApexaAgentTabKeys } from '@vd/domain/placements/placementKeys';
import { loadListings, press, sandbox, sentTo } from '@vd/features/ad-products/testing/openScreen';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { creditsOf } from '../../../../../../../sandbox/data/credits';
import { placementsOf } from '../../../../../../../sandbox/data/placements';
import { ApexaAgentRankModal } from './ApexaAgentRankModal';

test('a new launch is booked as what it shows the listing as', async () => {
  jest.spyOn(NavigationService, 'navigate').mockImplementation();
  const launch = placementsOf(sandbox.world).find(
    ({ type, opensOn }) => type === 'NEW_LAUNCH.CONDO' && !opensOn,
  );
  const { charge = 0, objectId = '' } = launch ?? {};
  creditsOf(sandbox.world).crest = charge;
  const { store, listing } = await loadListings();
  const placements = apexaAgentOf(store);
  await placements.fetchListingSlots(ApexaAgentTabKeys.NewLaunches, [objectId]);
  const slot = placements.listingDataByProperty[objectId];
  if (!slot) throw new Error('The sandbox has no new launch that is open.');
  await renderInApp(
    store,
    <AlertDialogProvider>
      <ApexaAgentRankModal
        item={listing}
        typeCode="CONDO"
        axData={slot}
        creditToBeCharged={charge}
        rankData={{ rank: 60, total: 80 }}
        rankPrediction={null}
        rankContainerHeight={500}
        district="Bedok (D16)"
        propertyName="The Sail"
        onBackPress={jest.fn()}
      />
    </AlertDialogProvider>,
  );
  await press(`Book The Sail for ${charge} Crest credits`);
  fireEvent.press(await screen.findByText('Confirm'));

  const type = 'NEW_LAUNCH_CONDO';
  await waitFor(() =>
    expect(sentTo('prioritizedListing')).toMatchObject([{ listingId: listing.id, typeCode: type }]),
  );
  expect(sentTo('action=book')).toMatchObject([{ type, propertyId: objectId }]);
});
