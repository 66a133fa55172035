import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@vd/app/testing/renderInApp';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { EDIT_LISTING, LIST, MAIN, MAIN_MODALS } from '@vd/base/navigation/routes';
import { type Menu, type MenuEntry, menuContext } from '@vd/base/overlays/menuContext';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { RouteStack } from '@vd/kit/navigation/RouteStack';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import { GlobalSnackbarProvider } from '@vd/kit/overlays/GlobalSnackbarProvider';
import { Text } from 'react-native';
import { listingsOf } from '../../../../../../sandbox/data/listings';
import { isTemporary } from '../../../../../../sandbox/data/managedListings';
import { listingEditorRoutes } from '../listingEditorRoutes';
// The screens load their code when they open, which takes long for the first test.
import '../navigation/EditListingNavigator';
import type { EditorParams } from '../navigation/editorContext';
import { editListingOf } from '../stores/editListingOf';

export { sandbox };

// The market among them
afterEach(() => jest.restoreAllMocks());

const Listings = () => <Text>Your listings</Text>;
const Tabs = () => <RouteStack routes={{ [LIST]: { screen: Listings } }} initialRouteName={LIST} />;
const Stacks = () => <RouteStack routes={{ [MAIN]: { screen: Tabs } }} initialRouteName={MAIN} />;
const Modals = () => (
  <RouteStack
    routes={{ [MAIN]: { screen: Stacks }, ...listingEditorRoutes.modals }}
    initialRouteName={MAIN}
  />
);

/** A listing of the first agent in some state; one whose place is not known, if that is wanted. */
export function listingIn(status: string, isPlaceMissing = false) {
  const { agentId } = sandbox.world.agents[0]?.user ?? {};
  const listing = listingsOf(sandbox.world).find(
    (one) =>
      one.agentId === agentId &&
      one.status === status &&
      one.group === 'N' &&
      isTemporary(sandbox.world, one) === isPlaceMissing,
  );
  if (!listing) throw new Error(`The sandbox has no listing in ${status}.`);
  return { id: listing.id, statusCode: status };
}

/** The entries of the last menu: a test cannot measure where one would open. */
export let menu: MenuEntry[] = [];
const menus: Menu = {
  show(_, entries) {
    menu = entries.filter((entry) => !!entry);
  },
  close() {},
  isVisible: () => false,
};

/** Opens the editor over the listings, as the app does. */
export async function openEditor(params?: EditorParams) {
  jest.spyOn(console, 'warn').mockImplementation(); // of parameters that are no plain data
  const store = await launchWithAgent();
  let state: NavigationState | undefined;
  await renderInApp(
    store,
    <AlertDialogProvider>
      <GlobalSnackbarProvider>
        <menuContext.Provider value={menus}>
          <NavigationContainer
            ref={NavigationService.setTopLevelNavigator}
            navigationInChildEnabled
            onStateChange={(next) => {
              state = next;
            }}
          >
            <RouteStack
              routes={{ [MAIN_MODALS]: { screen: Modals } }}
              initialRouteName={MAIN_MODALS}
            />
          </NavigationContainer>
        </menuContext.Provider>
      </GlobalSnackbarProvider>
    </AlertDialogProvider>,
  );
  await screen.findByText('Your listings');
  NavigationService.navigate(EDIT_LISTING, params);
  return { store, editor: editListingOf(store), getState: () => state };
}

/** Presses the first one where there are several. */
export async function press(name: string | RegExp) {
  const [button] = await screen.findAllByRole('button', { name });
  if (button) fireEvent.press(button);
}

/** The bodies of what was sent, by the beginning of the request. */
export const sent = (line: RegExp) =>
  sandbox.requests
    .filter((request) => line.test(request.line))
    .map(({ body }) => JSON.parse(body || '{}'));
