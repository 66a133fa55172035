import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderInApp } from '@vd/features/leads/testing/renderInApp';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { AlertDialogProvider } from '@vd/shell/overlays/alert-dialog/AlertDialogProvider';
import { GlobalSnackbarProvider } from '@vd/shell/overlays/GlobalSnackbarProvider';
import { launchWithAgent } from '@vd/state/testing/sandbox';
import { press } from '../../testing/openScreen';
import type { ApexaAgentStore } from './ApexaAgentStore';
import { MrtApexaAgent } from './MrtApexaAgent';

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const close = jest.fn();
const readSlots = jest.fn();
const stationOf = (transitName: string, creditToBeCharged: number) => ({
  objectId: transitName,
  transitName,
  creditToBeCharged,
  startDate: new Date(),
  axTypeLabel: 'TRANSIT',
  hasAlreadyBooked: false,
});

async function open(bookSlot: ApexaAgentStore['bookSlot'], amount = 100) {
  const store = await launchWithAgent();
  store.balanceCredit.crest = { amount };
  const apexaAgent: Partial<ApexaAgentStore> = {
    listingDataByProperty: { Bedok: { objectId: 'Bedok', creditCharge: { '30d': 40 } } },
    bookSlot,
    updateSlotData: async (_, onSuccess) => onSuccess(),
    fetchListingSlots: readSlots,
  };
  Object.assign(store, { apexaAgent });
  navigate.mockClear();
  close.mockClear();
  readSlots.mockClear();
  await renderInApp(
    store,
    <AlertDialogProvider>
      <GlobalSnackbarProvider>
        <MrtApexaAgent
          axData={[stationOf('Simei', 30), stationOf('Bedok', 40)]}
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
  await press('Book Bedok for 40 credits');
  return store;
}

test('the station in view is booked, for what it costs', async () => {
  const bookSlot = jest.fn(async (_, onSuccess) => onSuccess());
  const store = await open(bookSlot);
  fireEvent.press(await screen.findByText('Confirm'));

  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
  expect(bookSlot).toHaveBeenCalledTimes(1);
  expect(bookSlot.mock.lastCall?.[0]).toMatchObject({ bookingCharge: 40, tabKey: 'MRT' });
  expect(navigate).toHaveBeenCalledWith(
    'ApexaAgentBookingConfirm',
    expect.objectContaining({ data: { objectId: 'Bedok', creditCharge: { '30d': 40 } } }),
  );
  expect(store.appState.isLoading).toBe(false);
});

test('a station that is not open yet says when it is', async () => {
  const store = await open(async (_, __, onFailure) => onFailure('3 May 2027'));
  fireEvent.press(await screen.findByText('Confirm'));

  expect(await screen.findByText('3 May 2027')).toBeVisible();
  // Had only the answer got lost, the slot would not be sold twice.
  expect(readSlots).toHaveBeenCalledWith('TRANSIT', ['Bedok']);
  expect(close).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
  expect(store.appState.isLoading).toBe(false);
});

test('an agent without the Crest credits is not asked', async () => {
  const bookSlot = jest.fn();
  await open(bookSlot, 39);
  expect(await screen.findByText("You don't have enough Crest credits")).toBeVisible();
  expect(screen.queryByText('Confirm')).toBeNull();
  expect(bookSlot).not.toHaveBeenCalled();
});
