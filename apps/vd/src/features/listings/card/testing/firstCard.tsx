import { Config } from '@core/env';
import { NoticeHost } from '@core/notices';
import { SheetProvider } from '@core/sheets';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SuccessNotice } from '@vd/app/listeners/SuccessNotice';
import { localeContext } from '@vd/base/locale/localeContext';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import type { AppStore } from '@vd/domain/AppStore';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { GlobalAlertTesselProvider } from '@vd/kit/overlays/global-alert/GlobalAlertTesselProvider';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { listingsOf } from '../../../../../../../sandbox/data/listings';
import { ListingCard } from '../ListingCard';
import { ListingCardsProvider } from '../ListingCardsProvider';
import { english } from './english';

export const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
export const refresh = jest.fn();
export let store: AppStore;

const FirstCard = observer(() => {
  const [listing] = store.listings.getDataSource(false, false);
  return listing && <ListingCard listing={listing} listingPosition={1} />;
});

const Stack = createNativeStackNavigator();

export const App = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <StoreProvider value={store}>
      <localeContext.Provider value={english}>
        <AlertDialogProvider>
          <GlobalSnackbarProvider>
            <GlobalAlertTesselProvider>
              <SheetProvider>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  <Stack.Screen name="list">{() => children}</Stack.Screen>
                </Stack.Navigator>
              </SheetProvider>
              <SuccessNotice />
              <NoticeHost />
            </GlobalAlertTesselProvider>
          </GlobalSnackbarProvider>
        </AlertDialogProvider>
      </localeContext.Provider>
    </StoreProvider>
  </NavigationContainer>
);

/** The agent's listings of a status, of which the first is shown. */
export async function open(status = 'ACT') {
  store = await launchWithAgent();
  store.appState.hasListingAvailabilityTipShown = true;
  const flags = { performanceListingInsights: true, unifiedLPI: true };
  store.features.data = { ...store.features.data, ...flags };
  await store.listings.changeDisplayedListings({ statusCode: status });
  store.listings.changeFilters();
  await store.balanceCredit.getAvailableCredit();
  render(
    <ListingCardsProvider refreshListing={refresh}>
      <FirstCard />
    </ListingCardsProvider>,
    { wrapper: App },
  );
  sandbox.requests = [];
  return store.listings.getDataSource(false, false)[0] as ManagedListing;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(Config, 'COUNTRY', 'sg');
});

export const press = async (name: string) => fireEvent.press(await screen.findByText(name));
export const pressButton = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name }));
export const choose = async (entry: string) => {
  await pressButton('More options');
  await press(entry);
};
export const sent = (path: string) => sandbox.requests.filter(({ line }) => line.includes(path));
export const statusOf = (id: number) =>
  listingsOf(sandbox.world).find((one) => one.id === id)?.status;
