import type { BuildProfileId } from '@core/env';
import type { ListingCreationEntity } from '@core/local-database';
import { waitFor } from '@testing-library/react-native';
import { listingCreationIdAtom } from '../base/parameterAtoms';
import { Screen } from '../base/Screen';
import { ListingRepository } from '../data/listing/ListingRepository';
import { validatePropertyNameResultAtom } from '../draft/checks/locationChecks';
import { descriptionErrorBrandsAtom } from '../draft/descriptionErrorBrandsAtom';
import {
  currentScreenAtom,
  getSetVisitedScreenAtom,
  progressPanelVisibilityAtom,
} from '../draft/flowAtoms';
import { currentUserResultAtom } from '../draft/resultAtoms';
import { validateAllActionAtom, validateAllResultAtom } from '../draft/validateAllAtoms';
import { listingCreationAlertAtom } from '../kit/frame/listingCreationAlertAtom';
import { stackNavigationRef } from '../kit/frame/stackNavigationRef';
import { openCompleteListing } from '../kit/frame/testing/openCompleteListing';
import { openWizard } from '../kit/frame/testing/openWizard';
import { jumpToStepAtom } from './progress/jumpToStepAtom';
import { stepsAtom } from './stepsAtom';
import { validationActionsAtom } from './validationActionsAtom';

let wizard: Awaited<ReturnType<typeof openWizard>>;
afterEach(() => wizard.store.set(listingCreationIdAtom, undefined));

async function open(answers: Partial<ListingCreationEntity> = {}) {
  wizard = await openCompleteListing(answers);
  wizard.show(stepsAtom, validateAllResultAtom, descriptionErrorBrandsAtom);
  await waitFor(() => expect(wizard.store.get(stepsAtom)).toHaveLength(7));
  return wizard;
}

test.each<[string, BuildProfileId, overlappedUserId: number | null, steps: number]>([
  ['an agent of both Malaysian portals chooses where to post', 'orl', 7, 8],
  ['an agent of one portal has nothing to choose', 'my', null, 7],
  ['Singapore has one portal', 'sg', 7, 7],
])('%s', async (_, buildProfile, overlappedUserId, steps) => {
  wizard = await openWizard({}, { overlappedUserId }, buildProfile);
  wizard.show(stepsAtom, currentUserResultAtom);
  await waitFor(() => {
    expect(wizard.store.get(currentUserResultAtom)).toMatchObject({ data: { id: '1' } });
  });
  expect(wizard.store.get(stepsAtom)).toHaveLength(steps);
});

test.each<[string, Partial<ListingCreationEntity>, Screen, errorIndex: number]>([
  ['a complete listing is in order', {}, Screen.Price, -1],
  ['the first step with an error is named', { propertyName: '', priceValue: 1 }, Screen.Gallery, 1],
  ['the step in front of the agent first', { propertyName: '', priceValue: 1 }, Screen.Price, 3],
])('%s', async (_, answers, screen, errorIndex) => {
  const { store } = await open(answers);
  store.set(currentScreenAtom, screen);
  const goOn = jest.fn();

  const before = store.get(validateAllResultAtom);
  store.set(validateAllActionAtom, goOn);
  await waitFor(() => expect(store.get(validateAllResultAtom)).not.toBe(before));

  const hasError = errorIndex >= 0;
  expect(store.get(validateAllResultAtom)).toMatchObject({ hasError, errorIndex });
  expect(goOn).toHaveBeenCalledTimes(hasError ? 0 : 1);
});

test('the list of steps knows what is missing before its field turns red', async () => {
  const { store, show } = await open({ propertyName: '' });
  show(validatePropertyNameResultAtom);
  store.set(validationActionsAtom);
  await waitFor(() => expect(store.get(stepsAtom)[1]?.validationResult).toBe(true));
  expect(store.get(validatePropertyNameResultAtom)).toBeUndefined();
});

describe('a jump from the progress panel', () => {
  const navigation = { getState: jest.fn(), dispatch: jest.fn(), navigate: jest.fn() };
  beforeEach(() => {
    for (const mock of Object.values(navigation)) mock.mockReset();
    navigation.getState.mockReturnValue({
      routes: [{ name: 'ListingType' }, { name: 'Location' }],
    });
    stackNavigationRef.current = navigation as never;
  });

  async function jump(from: Screen, to: Screen, answers?: Partial<ListingCreationEntity>) {
    const { store } = await open(answers);
    store.set(currentScreenAtom, from);
    store.set(progressPanelVisibilityAtom, true);
    store.set(validationActionsAtom);
    await waitFor(() => {
      const results = store.get(stepsAtom).map(({ validationResult }) => validationResult);
      expect(results.slice(0, 5)).not.toContain(undefined);
    });
    store.set(jumpToStepAtom, to);
    expect(store.get(progressPanelVisibilityAtom)).toBe(false);
    return store;
  }

  test.each<[Screen, Screen, unknown[]]>([
    [Screen.Location, Screen.Description, [Screen.Description, {}]],
    [Screen.Location, Screen.Preview, [Screen.SaveListing, { destination: Screen.Preview }]],
    [Screen.SaveListing, Screen.ListingType, [Screen.ListingType, {}]],
  ])('ahead from %s to %s', async (from, to, route) => {
    const store = await jump(from, to);
    expect(navigation.navigate.mock.calls).toEqual([route]);
    expect(store.get(currentScreenAtom)).toBe(to);
    expect(store.get(getSetVisitedScreenAtom)).toContain(to);
  });

  test('back is open whatever is missing', async () => {
    await jump(Screen.Details, Screen.ListingType, { listingTypeCode: null });
    expect(navigation.dispatch).toHaveBeenCalledWith(
      expect.objectContaining({
        type: 'POP_TO',
        payload: expect.objectContaining({ name: 'ListingType' }),
      }),
    );
  });

  test('ahead waits for what is still being checked', async () => {
    const { store, container } = await open();
    let answer = (_isRacist: boolean) => {};
    const check = jest.spyOn(container.get(ListingRepository), 'checkRacistWord');
    const answered = new Promise<boolean>((resolve) => {
      answer = resolve;
    });
    check.mockReturnValue(answered);
    store.set(currentScreenAtom, Screen.Location);
    store.set(validationActionsAtom);
    store.set(jumpToStepAtom, Screen.Gallery);
    await waitFor(() => expect(check).toHaveBeenCalled());
    expect(store.get(listingCreationAlertAtom).isVisible).toBe(false);

    answer(true);
    await waitFor(() => expect(store.get(listingCreationAlertAtom).step).toBe('Description'));
    expect(navigation.navigate).not.toHaveBeenCalled();
  });

  test('ahead past an incomplete step is refused', async () => {
    const store = await jump(Screen.Location, Screen.Gallery, { unitDetailsBedrooms: null });
    expect(navigation.navigate).not.toHaveBeenCalled();
    expect(store.get(currentScreenAtom)).toBe(Screen.Location);
    expect(store.get(listingCreationAlertAtom)).toMatchObject({ isVisible: true, step: 'Details' });
  });
});
