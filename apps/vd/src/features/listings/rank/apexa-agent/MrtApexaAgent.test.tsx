import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import { RankApexaAgentType } from '@vd/domain/placements/placementKeys';
import { launchWithAgent } from '@vd/domain/testing/sandbox';
import { press, sandbox, sentTo } from '@vd/features/ad-products/testing/openScreen';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { creditsOf } from '../../../../../../../sandbox/data/credits';
import { findPlacement } from '../../../../../../../sandbox/data/placements';
import { MrtApexaAgent } from './MrtApexaAgent';

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const close = jest.fn();

const stationOf = (objectId: string, transitName: string) => ({
  objectId,
  transitName,
  creditToBeCharged: findPlacement(sandbox.world, objectId).charge,
  startDate: new Date(),
  axTypeLabel: RankApexaAgentType.Transit,
  hasAlreadyBooked: false,
});

/** Offers two stations, and swipes to the second. */
async function open(isAffordable = true) {
  const stations = [stationOf('NS13', 'Yishun'), stationOf('EW5', 'Bedok')];
  const charge = stations[1]?.creditToBeCharged ?? 0;
  creditsOf(sandbox.world).crest = isAffordable ? charge : charge - 1;
  const store = await launchWithAgent();
  await store.balanceCredit.fetchCreditInfo();
  navigate.mockClear();
  close.mockClear();
  await renderInApp(
    store,
    <AlertDialogProvider>
      <GlobalSnackbarProvider>
        <MrtApexaAgent
          axData={stations}
          typeCode="CONDO"
          rankData={{ rank: 60, total: 80 }}
          rankPrediction={null}
          rankContainerHeight={500}
          district="Bedok (D16)"
          propertyName="The Sail"
          onBackPress={close}
        />
      </GlobalSnackbarProvider>
    </AlertDialogProvider>,
  );
  const pages = screen.getByTestId('test-mrt-slots');
  fireEvent(pages, 'layout', { nativeEvent: { layout: { width: 300 } } });
  fireEvent.scroll(pages, { nativeEvent: { contentOffset: { x: 300 } } });
  await press(`Book Bedok for ${charge} Crest credits`);
  return { store, charge };
}

test('the station in view is booked once, for what it costs', async () => {
  const { store, charge } = await open();
  expect(await screen.findByText(/Your MRT slot starts on/)).toBeVisible();
  const button = screen.getByText('Confirm');
  fireEvent.press(button);
  fireEvent.press(button);

  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  expect(close).toHaveBeenCalledTimes(1);
  expect(sentTo('action=book')).toMatchObject([{ expectedCredits: charge, axEntityId: 'EW5' }]);
  const booked = expect.objectContaining({ bookings: [expect.objectContaining({})] });
  expect(navigate).toHaveBeenCalledWith(
    'ApexaAgentBookingConfirm',
    expect.objectContaining({ data: booked }),
  );
  expect(store.appState.isLoading).toBe(false);
});

test('a station that is not open yet says when it is', async () => {
  findPlacement(sandbox.world, 'EW5').opensOn = '2030-05-03T10:00:00';
  const { store } = await open();
  fireEvent.press(await screen.findByText('Confirm'));

  expect(await screen.findByText('This slot opens on 3 May 2030.')).toBeVisible();
  // Had only the answer got lost, the slot would not be sold twice.
  await waitFor(() => expect(apexaAgentOf(store).listingDataByProperty).toHaveProperty('EW5'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
  expect(store.appState.isLoading).toBe(false);
});

test('an agent without the Crest credits is not asked', async () => {
  await open(false);
  expect(await screen.findByText("You don't have enough Crest credits")).toBeVisible();
  expect(screen.queryByText('Confirm')).toBeNull();
  expect(sentTo('action=book')).toEqual([]);
});
