import { BffResource } from '@core/services/mobile-bff';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { openListingCreationAtom } from '../../../base/parameterAtoms';
import { hideAlertAtom } from '../../../kit/alertAtoms';
import { HostShellContext } from '../outcome/HostShellContext';
import { listingActionDetailsAtom } from '../posting/listingActionDetailsAtom';
import { offerOf, openPosting } from '../testing/openPosting';
import { usePosting } from './usePosting';

// It asks some seconds later, for which the tests would wait.
jest.mock('../outcome/useFeedbackPrompt', () => ({ useFeedbackPrompt: () => () => {} }));

/** The last step of the wizard. */
async function open() {
  const posting = await openPosting({ hasBoth: false, products: [{ brand: 'vd' }] });
  const { store } = posting;
  jest.spyOn(BffResource.prototype, 'fetchListingManagement').mockResolvedValue({ id: 5 });
  jest.spyOn(BffResource.prototype, 'fetchProducts').mockResolvedValue([]);
  const goBack = jest.fn();
  const wizard = { isFocused: () => true, canGoBack: () => true, goBack };
  const navigation = { getParent: () => wizard } as never;
  const showPosted = jest.fn();
  const host = { showPosted, showAlert: jest.fn(), openFeedbackForm: jest.fn() };
  const { result, unmount } = renderHook(usePosting, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <HostShellContext value={host}>
          <NavigationContext value={navigation}>{children}</NavigationContext>
        </HostShellContext>
      </Provider>
    ),
  });
  return { ...posting, goBack, showPosted, unmount, press: result.current };
}

test.each([
  ['the wizard closes behind the listing', false, 1],
  ['but not with another listing that a link has brought meanwhile', true, 0],
])('%s', async (_, hasOther, times) => {
  const { store, goBack, press } = await open();
  await act(async () => {
    const end = press.save();
    if (hasOther) store.set(openListingCreationAtom, { id: 6 });
    await end;
  });
  expect(goBack).toHaveBeenCalledTimes(times);
});

test.each([
  ['is led to the listings that are online', false, 1],
  ['but not once the wizard is closed: another list may be open by then', true, 0],
])('who posts %s', async (_, hasLeft, times) => {
  const { press, showPosted, unmount } = await open();
  let end: Promise<void> | undefined;
  act(() => {
    end = press.post();
  });
  if (hasLeft) unmount();
  await act(async () => end);
  expect(showPosted).toHaveBeenCalledTimes(times);
});

test('a question that still takes presses after the answer orders nothing more', async () => {
  const { services, press } = await open();
  await act(press.post);
  await act(press.post);
  expect(services.publishListingV2).toHaveBeenCalledTimes(1);
});

test('a price that the service refuses gives way to the new one', async () => {
  const { store, services, press } = await open();
  services.publishListingV2.mockResolvedValue({ status: 4005 });
  services.getOfferingsV2.mockResolvedValue({ products: [offerOf({ brand: 'vd', cost: 8 })] });
  await act(press.post);
  expect(store.get(listingActionDetailsAtom).finalCharge).toBe(8);
  // A message would keep the test running until it hides.
  store.set(hideAlertAtom);
});
