import { ConnectionFailure, HttpFailure, UnauthorizedFailure } from '@core/http';
import type { ListingCreationEntity } from '@core/local-database';
import { notices } from '@core/notices/tell';
import { NavigationContext } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { backportListingManagementSyncSubject } from '../../base/hostMessages';
import { ListingRepository } from '../../data/listing/ListingRepository';
import { listingAtom } from '../../draft/listingAtoms';
import { isInDoubtAtom, markSavedAtom } from '../../draft/savedListingAtom';
import { stackNavigationRef } from '../../kit/frame/stackNavigationRef';
import { openCompleteListing } from '../../kit/frame/testing/openCompleteListing';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { isLeavingAtom } from '../LeaveGuard';
import { hasSavedAtom, isSaveRefusedAtom, isSavingAtom } from '../saving/saveListing';
import { ExitButton } from './ExitButton';

/** The header's button, and where its presses lead. */
async function open(answers: Partial<ListingCreationEntity> = {}, openListing = openWizard) {
  const wizard = await openListing(answers);
  const { store, container, id } = wizard;
  const ways: unknown[] = [];
  const told = backportListingManagementSyncSubject.subscribe((change) => ways.push(change));
  stackNavigationRef.current = { navigate: (route: string) => ways.push(route) } as never;
  await showInWizard(
    wizard,
    <NavigationContext value={{ isFocused: () => true } as never}>
      <ExitButton isOnFirstScreen={false} />
    </NavigationContext>,
  );
  store.set(markSavedAtom, false);
  store.sub(isLeavingAtom, () => ways.push('out'));
  const user = userEvent.setup();
  return {
    ...wizard,
    ways,
    stop: () => told.unsubscribe(),
    type: async () => {
      await container.get(ListingRepository).updatePriceValue(id, 510_000);
      await waitFor(() => expect(store.get(listingAtom)?.priceValue).toBe(510_000));
    },
    exit: async () => {
      await user.press(screen.getByTestId('test-exit-button'));
      await act(async () => {});
    },
    answer: (name: string) => user.press(screen.getByRole('button', { name })),
  };
}

const live = { statusCode: 'ACT', listingId: 123 };

test.each([
  ['new listing', {}, undefined],
  ['listing that is online', live, { listingStatus: 'ACT', listingId: '123' }],
])('a %s in which nothing was changed is left at once', async (_, answers, told) => {
  const { ways, exit, stop } = await open(answers);
  await exit();
  await waitFor(() => expect(ways).toEqual(told ? ['out', told] : ['out']));
  stop();
});

test.each([{}, live])(
  'what cannot be saved yet is named, and can be given up: %j',
  async (answers) => {
    const { ways, type, exit, answer, stop } = await open(answers);
    await type();
    await exit();
    expect(await screen.findByText(/^Still to do: Listing type, Location, /)).toBeVisible();
    expect(screen.queryByRole('button', { name: 'Save and leave' })).toBeNull();
    await answer('Keep editing');
    expect(ways).toEqual([]);

    await exit();
    await screen.findByText(/^Still to do/);
    await answer('Leave without saving');
    expect(ways[0]).toBe('out');
    stop();
  },
);

test.each([
  ['online is saved only when the agent says so', 'ACT', true],
  ['among the drafts is saved without a question', 'DRAFT', false],
])('a changed listing %s', async (_, statusCode, isAsked) => {
  const { ways, type, exit, answer, stop } = await open(
    { statusCode, listingId: 123 },
    openCompleteListing,
  );
  await type();
  await exit();
  if (isAsked) {
    expect(ways).toEqual([]);
    await answer('Save and leave');
  }
  await waitFor(() => expect(ways).toEqual(['SaveListing']));
  stop();
});

test('a draft that was saved on the way is left with a word of where it is', async () => {
  const { store, exit, stop } = await open({ statusCode: 'DRAFT', listingId: 123 });
  store.set(hasSavedAtom, true);
  await exit();
  await waitFor(() => expect(notices).toMatchObject([{ text: 'Saved as a draft' }]));
  stop();
});

test.each([
  ['cannot be reached', new ConnectionFailure()],
  ['is down', new HttpFailure({ status: 503, headers: new Headers(), text: '' })],
  ['refuses the login', new UnauthorizedFailure()],
])('a text is not called missing because the service that checks it %s', async (_, failure) => {
  const { container, ways, type, exit, answer, stop } = await open(live, openCompleteListing);
  jest.spyOn(container.get(ListingRepository), 'checkRacistWord').mockRejectedValueOnce(failure);
  await type();
  await exit();
  expect(await screen.findByText('This listing could not be checked')).toBeVisible();
  await answer('Try again');
  await answer('Save and leave');
  expect(ways).toEqual(['SaveListing']);
  stop();
});

test.each([
  ['leads out once it succeeds', false, ['out']],
  ['is shown again with what has failed', true, []],
])('a listing that is left while it is being saved %s', async (_, isRefused, expected) => {
  const { store, ways, exit, stop } = await open(live, openCompleteListing);
  store.set(isInDoubtAtom, true);
  act(() => store.set(isSavingAtom, true));
  await exit();
  expect(await screen.findByText(/is still being saved/)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Leave' })).toBeVisible();

  await act(async () => {
    store.set(isSavingAtom, false);
    store.set(isSaveRefusedAtom, isRefused);
    store.set(isInDoubtAtom, false);
  });
  await waitFor(() => expect(screen.queryByText('Save changes?')).toBeNull());
  expect(ways.slice(0, 1)).toEqual(expected);
  stop();
});
