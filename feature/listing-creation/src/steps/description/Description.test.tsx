import { NavigationContext } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { descriptionBrandTabAtom } from '../../draft/description/brandTabs';
import { listingCreationAlertAtom } from '../../kit/frame/listingCreationAlertAtom';
import { openWizard } from '../../kit/frame/testing/openWizard';
import { showInWizard } from '../../kit/frame/testing/showInWizard';
import { Description } from './Description';

const navigation = { navigate() {}, isFocused: () => true, addListener: () => () => {} };

const show = (wizard: Awaited<ReturnType<typeof openWizard>>) =>
  showInWizard(
    wizard,
    <NavigationContext
      value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}
    >
      <Description />
    </NavigationContext>,
  );

test.each([
  [null, 1],
  [24_010_011, 0],
])(
  'texts for the other portal are promised before the first save, id %s: %d',
  async (listingId, notes) => {
    await show(await openWizard({ listingId }, { overlappedUserId: 7 }, 'my'));
    await screen.findByTestId('test-footer-primary-button');
    await waitFor(() => expect(screen.queryAllByText(/can appear on Orlenta/)).toHaveLength(notes));
  },
);

test('what is wrong on the tab of the other portal is marked there once it opens', async () => {
  const crossListed = { primaryHeadlineBrand: 'vd', secondaryHeadlineBrand: 'orl' };
  const wizard = await openWizard(crossListed, {}, 'my');
  await show(wizard);
  await userEvent.press(screen.getByTestId('test-footer-primary-button'));
  await waitFor(() => expect(wizard.store.get(listingCreationAlertAtom).isVisible).toBe(true));
  expect(screen.getByTestId('test-primary-headline-input-error-message')).toBeOnTheScreen();

  act(() => wizard.store.set(descriptionBrandTabAtom, 'orl'));
  expect(screen.getByTestId('test-secondary-headline-input-error-message')).toBeOnTheScreen();
});
