import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp, sendEvent } from '@vd/app/testing/renderInApp';
import type { Routes } from '@vd/base/navigation/FeatureRoutes';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LOGIN_STACK, MAIN, MAIN_MODALS } from '@vd/base/navigation/routes';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { Text } from 'react-native';
import { adProductRoutes } from '../adProductRoutes';

const Listings = () => <Text>Your listings</Text>;
const Login = () => <Text>Log in</Text>;
const routeTable = {
  [MAIN]: { screen: Listings },
  [MAIN_MODALS]: { screen: Listings },
  [LOGIN_STACK]: { screen: Login },
  ...adProductRoutes.main,
  ...adProductRoutes.root,
};

export const navigator = createNavigationContainerRef();
export { sandbox, sendEvent };

/** The stores of an agent whose listings are loaded, and one of them that nothing has been done to. */
export async function loadListings(isWanted: (listing: ManagedListing) => boolean = () => true) {
  const store = await launchWithAgent();
  await store.listings.fetchListing({ fetchNew: true });
  await store.balanceCredit.getAvailableCredit();
  const listing = store.listings
    .getDataSource(false, false)
    .find(
      (one) =>
        !one.isCommercial && !one.products?.some(({ isActive }) => isActive) && isWanted(one),
    );
  if (!listing) throw new Error('The sandbox has no such listing.');
  sandbox.requests = [];
  return { store, listing };
}

/** Opens one of the feature's screens, or of others, over the list. */
export async function openScreen(
  store: Awaited<ReturnType<typeof loadListings>>['store'],
  name: string,
  params: object,
  screens: Routes = routeTable,
) {
  jest.spyOn(console, 'warn').mockImplementation(); // of parameters that are no plain data
  const routes = [{ name: MAIN }, { name, params }];
  await renderInApp(
    store,
    <AlertDialogProvider>
      <GlobalSnackbarProvider>
        <NavigationContainer
          ref={(container) => {
            navigator.current = container;
            NavigationService.setTopLevelNavigator(container);
          }}
          initialState={{ routes, index: 1 }}
        >
          <RouteStack routes={{ ...routeTable, ...screens }} initialRouteName={MAIN} />
        </NavigationContainer>
      </GlobalSnackbarProvider>
    </AlertDialogProvider>,
  );
}

export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/** The bodies of what was sent to a path. */
export const sentTo = (path: string) =>
  sandbox.requests
    .filter(({ line }) => line.includes(path))
    .map(({ body }) => JSON.parse(body || '{}'));
