import { act, render, screen, userEvent } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import { ListingCreationAlertHost } from './ListingCreationAlertHost';
import {
  type ListingCreationAlert,
  listingCreationAlertAtom,
  saveListingErrorAtom,
} from './listingCreationAlertAtom';

function open() {
  const store = createStore();
  render(
    <Provider store={store}>
      <ListingCreationAlertHost />
    </Provider>,
  );
  return {
    store,
    show: (alert: Partial<ListingCreationAlert>) =>
      act(() =>
        store.set(listingCreationAlertAtom, { isVisible: true, description: '', ...alert }),
      ),
  };
}
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a message hides four seconds after the first one came', () => {
  const { show } = open();
  show({ description: 'Choose a type', title: 'Not yet' });
  wait(3000);
  show({ description: 'Choose a price' });
  expect(screen.queryByText('Not yet')).toBeNull();
  wait(999);
  expect(screen.getByText('Choose a price')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByText('Choose a price')).toBeNull();
});

test('a closed message is gone, with its colour', async () => {
  const { store, show } = open();
  show({ description: 'Use other credits', color: 'orange' });
  await userEvent
    .setup({ advanceTimers: jest.advanceTimersByTime })
    .press(screen.getByRole('button', { name: 'Close' }));
  expect(store.get(listingCreationAlertAtom)).toEqual({ isVisible: false, description: '' });
});

test('a failed save is told once', () => {
  const { store } = open();
  act(() => store.set(saveListingErrorAtom, 'Your listing was not saved'));
  expect(screen.getByText('Your listing was not saved')).toBeOnTheScreen();
  expect(store.get(saveListingErrorAtom)).toBeNull();
});
