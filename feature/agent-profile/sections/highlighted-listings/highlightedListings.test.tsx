/*
 * Drives the editor and the section against the sandbox. What was saved is read from the sandbox's
 * own data and not from the screen, so a test passes only if the change got that far.
 */
import { AgentProfileDao } from '@core/local-database';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { profilesOf } from '../../../../sandbox/data/agentProfiles';
import { listingsOf } from '../../../../sandbox/data/listings';
import { agentProfileAtom } from '../../state/profileAtoms';
import { launch, sandbox, until } from '../../testing/sandbox';
import { showInProfile } from '../../testing/showInProfile';
import { EditHighlightedListings } from './EditHighlightedListings';
import { HighlightedListingsDetails } from './HighlightedListingsDetails';
import { getAllActiveListingsActionAtom } from './highlightedListingsAtoms';

/**
 * Waits for the profile before it renders. The editor copies the highlighted listings once, at its
 * first render, and would otherwise start from an empty list.
 */
async function open(part = <EditHighlightedListings />) {
  const { store } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await showInProfile(store, part);
}
/**
 * A function, so that each call reads the ids as they are at that moment.
 */
const saved = () => profilesOf(sandbox.world).get(1001)?.highlightedIds;
const user = userEvent.setup();

test('the agent adds a listing to those that stand out', async () => {
  const before = saved() ?? [];
  await open();
  const list = () => screen.UNSAFE_getByType(FlatList).props.data as { id: number }[];
  // The highlighted listings are there at once; a longer list shows that active ones have arrived.
  await waitFor(() => expect(list().length).toBeGreaterThan(before.length));
  const shown = list();
  // No id may come twice, though highlighted listings can be among the active ones.
  expect(new Set(shown.map(({ id }) => id)).size).toBe(shown.length);
  const added = shown.find(({ id }) => !before.includes(id))?.id;

  await user.press(screen.getByTestId(`checkbox-${added}`));
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  // The new id stands last, and the others keep their order.
  expect(saved()).toEqual([...before, added]);
});

test('a listing that was sold since can be taken off', async () => {
  // Counts on exactly two highlighted listings: a third would still be saved and fail the last
  // check.
  const [sold, kept] = saved() ?? [];
  const listing = listingsOf(sandbox.world).find(({ id }) => id === sold);
  // Changes the listing in the sandbox itself and before the launch, so the app meets it as sold
  // from the start.
  Object.assign(listing ?? {}, { status: 'SOLD' });
  await open();

  await user.press(await screen.findByTestId(`checkbox-${sold}`));
  await user.press(screen.getByTestId('save-button'));

  expect(await screen.findByText('Saved')).toBeTruthy();
  expect(saved()).toEqual([kept]);
});

test('a failed page can be asked for again', async () => {
  // Makes the request for active listings fail, so that the button to try again appears.
  sandbox.faults.order({ request: 'GET .*/active-listings', status: 500 });
  await open();

  await user.press(await screen.findByText('Try again'));

  expect(await screen.findAllByRole('checkbox')).not.toHaveLength(0);
});

test('queries in quick succession become one', async () => {
  const { store } = launch();
  const ask = (page: number) =>
    store.set(getAllActiveListingsActionAtom, { isCommercial: false, page });

  // Both are asked without a pause. The first gives way and resolves to undefined, the second
  // brings the result.
  const [first, second] = await Promise.all([ask(1), ask(2)]);

  expect([first, second?.status]).toEqual([undefined, 'success']);
  // Both requests belong to the second query; page 1 is never asked for.
  expect(sandbox.requests.map(({ line }) => /page=\d/.exec(line)?.[0])).toEqual([
    'page=2',
    'page=2',
  ]);
});

test('the section leads to its editor and to all listings', async () => {
  const viewAll = jest.fn();
  await open(<HighlightedListingsDetails onViewAllListingPress={viewAll} />);

  await user.press(screen.getByText('View all listings'));
  expect(viewAll).toHaveBeenCalledTimes(1);
  await user.press(screen.getByTestId('edit-button'));
  expect(screen.getByText(/EDIT_HIGHLIGHTED_LISTINGS_SCREEN/)).toBeOnTheScreen();
});

test('there is no way to listings that the page does not show', async () => {
  const { store, container } = launch();
  await act(() => until(store, agentProfileAtom, Boolean));
  await act(async () => {
    // Written to the local database, from where it reaches the atom a little later; hence the wait
    // before rendering.
    await container.get(AgentProfileDao).upsertAgentProfile({ shouldShowActiveListings: false });
    await until(store, agentProfileAtom, (it) => it?.shouldShowActiveListings === false);
  });

  await showInProfile(store, <HighlightedListingsDetails onViewAllListingPress={jest.fn()} />);

  expect(screen.queryByText('View all listings')).toBeNull();
});
