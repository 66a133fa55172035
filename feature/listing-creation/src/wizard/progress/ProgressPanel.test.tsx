import { initializeI18n, registerNamespace } from '@core/i18n';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import { Screen } from '../../base/Screen';
import {
  currentScreenAtom,
  getSetVisitedScreenAtom,
  isProgressPanelHidingAtom,
  progressPanelVisibilityAtom,
} from '../../draft/flowAtoms';
import { ListingCreationAlertHost } from '../../kit/frame/ListingCreationAlertHost';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { ProgressPanel } from './ProgressPanel';

beforeAll(async () => {
  await initializeI18n('en-SG');
  const texts = new ListingCreationTranslation();
  await registerNamespace(texts.namespace(), texts.resource());
});

async function openPanel() {
  const { store } = await openWizard({ listingTypeCode: 'SALE', datesAvailable: new Date() });
  store.set(currentScreenAtom, Screen.Location);
  store.set(getSetVisitedScreenAtom, [Screen.ListingType, Screen.Location], false);
  render(
    <Provider store={store}>
      <ListingCreationAlertHost />
      <ProgressPanel />
    </Provider>,
  );
  expect(screen.queryByText('Your progress')).toBeNull();
  act(() => store.set(progressPanelVisibilityAtom, true));
  await screen.findByRole('button', { name: /missing/ });
  return store;
}

test('the panel tells how each step stands now, and why a jump is refused', async () => {
  await openPanel();
  expect(screen.getByRole('button', { name: 'Listing type, Complete' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Location, Something is missing' })).toBeSelected();

  await userEvent.press(screen.getByRole('button', { name: 'Price' }));

  expect(await screen.findByText(/“Location”/)).toBeOnTheScreen();
  expect(screen.queryByText('Your progress')).toBeNull();
});

test('a closed panel is hiding until it has slid away', async () => {
  const store = await openPanel();
  await userEvent.press(screen.getByRole('button', { name: 'Close your progress' }));
  expect(store.get(isProgressPanelHidingAtom)).toBe(true);
  await waitFor(() => expect(store.get(isProgressPanelHidingAtom)).toBe(false));
});
