import type { ListingCreationEntity } from '@core/local-database';
import { NavigationContext } from '@react-navigation/native';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { backportListingManagementSyncSubject } from '../../base/hostMessages';
import { listingCreationAlertAtom } from '../../kit/frame/listingCreationAlertAtom';
import { stackNavigationRef } from '../../kit/frame/stackNavigationRef';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { ExitButton } from './ExitButton';

/** The header's button, and where its presses lead. */
async function open(answers: Partial<ListingCreationEntity> = {}) {
  const wizard = await openWizard(answers);
  const ways: unknown[] = [];
  const told = backportListingManagementSyncSubject.subscribe((change) => ways.push(change));
  stackNavigationRef.current = { navigate: (route: string) => ways.push(route) } as never;
  const host = { goBack: () => ways.push('out'), isFocused: () => true };
  await showInWizard(
    wizard,
    <NavigationContext value={host as never}>
      <ExitButton isOnFirstScreen={false} />
    </NavigationContext>,
  );
  const user = userEvent.setup();
  return {
    ...wizard,
    ways,
    stop: () => told.unsubscribe(),
    exit: () => user.press(screen.getByTestId('test-exit-button')),
    answer: (name: string) => user.press(screen.getByRole('button', { name })),
  };
}

test('a new listing is left only after a warning', async () => {
  const { ways, exit, answer, stop } = await open();
  await exit();
  expect(ways).toEqual([]);
  await answer('Leave without saving');
  expect(ways).toEqual(['out']);
  stop();
});

test.each([
  ['that is online', 'ACT', { listingStatus: 'ACT', listingId: '123' }],
  ['whose first save failed halfway', null, undefined],
])('a listing %s is not saved incomplete, but can be left', async (_, statusCode, told) => {
  const { ways, exit, answer, store, stop } = await open({ listingId: 123, statusCode });
  await exit();
  await waitFor(() => expect(store.get(listingCreationAlertAtom).step).toBe('ListingType'));
  expect(ways).toEqual([]);

  await exit();
  await answer('Leave without saving');
  expect(ways).toEqual(['out', told]);
  stop();
});
