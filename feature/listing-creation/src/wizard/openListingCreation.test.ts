import { ConnectionFailure } from '@core/http';
import type { Container } from '@core/injection';
import { failure, success } from '@core/result';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { type Atom, createStore } from 'jotai';
import { listingsOf } from '../../../../sandbox/data/listings';
import { listingCreationIdAtom, openListingCreationAtom } from '../base/parameterAtoms';
import { ListingRepository } from '../data/listing/ListingRepository';
import { ListingRuleRepository } from '../data/rules/ListingRuleRepository';
import { sandbox, signIn } from '../data/testing/signIn';
import {
  editCrossListedListingModalAtom,
  isActiveListingAtom,
  listingAtom,
} from '../draft/listingAtoms';
import { primaryAddressAtom, projectDetailsAtom } from '../draft/projectAtoms';
import { listingResultAtom, retryLoadingAtom } from '../draft/resultAtoms';
import { selectedCreditTypeAtom } from '../draft/selectedCreditTypeAtom';
import {
  listingPricesResultAtom,
  loadListingPricesActionAtom,
} from '../steps/publishing/posting/prices';
import { initialLoadAtom } from './initialLoadAtom';

/** The wizard, opened by an agent of Malaysia. */
function openWizard(container: Container, id?: number) {
  const store = createStore();
  setUpContainer(store, container);
  store.set(openListingCreationAtom, { id });
  const seen: string[] = [];
  store.sub(listingResultAtom, () => seen.push(store.get(listingResultAtom).status));
  const holds = <T>(atom: Atom<T>, wanted: unknown) => {
    store.sub(atom, () => {});
    return waitFor(() => expect(store.get(atom)).toEqual(wanted));
  };
  return { store, seen, holds };
}

const draftWith = (answers: object) => expect.objectContaining(answers);

test('every opening has a draft of its own, which is followed without a break', async () => {
  const container = await signIn('my');
  const listings = container.get(ListingRepository);
  const { store, seen, holds } = openWizard(container);
  await holds(listingAtom, draftWith({ id: '1', projectCategoryTypeCode: 'R' }));
  store.set(listingCreationIdAtom, '1');
  store.set(selectedCreditTypeAtom, 'totavo_credit');
  await listings.updateBedroom('1', 3);
  await holds(listingAtom, draftWith({ id: '1', unitDetailsBedrooms: 3 }));
  expect(new Set(seen)).toEqual(new Set(['success']));

  store.set(openListingCreationAtom, {});
  expect(store.get(listingResultAtom).status).toBe('loading');
  expect(store.get(selectedCreditTypeAtom)).toBe('ad_credit');
  await holds(listingAtom, draftWith({ id: '2', unitDetailsBedrooms: null }));
});

test('a listing that could not be loaded is tried again, and brings its project and prices', async () => {
  const container = await signIn('my');
  const [listing] = listingsOf(sandbox.world);
  sandbox.faults.order({ request: 'GET /listings-wrapper/v1/listings', drop: true });
  const { store, holds } = openWizard(container, listing?.id);
  await holds(listingResultAtom, failure(expect.any(ConnectionFailure)));

  store.set(retryLoadingAtom);

  await holds(listingAtom, draftWith({ listingId: listing?.id, projectIsVerified: true }));
  expect(store.get(isActiveListingAtom)).toBe(true);
  await holds(projectDetailsAtom, expect.objectContaining({ name: listing?.name }));
  expect(store.get(primaryAddressAtom)).toMatchObject({ postal_code: listing?.postalCode });
  expect(store.get(editCrossListedListingModalAtom).shouldShowModal).toBe(false);
  await store.set(loadListingPricesActionAtom);
  expect(store.get(listingPricesResultAtom)).toMatchObject({ data: [{ brand: 'vd', cost: 2 }] });
});

test('an agent who edits a listing that stands on both portals is told of the other', async () => {
  const container = await signIn('my');
  const [listing] = listingsOf(sandbox.world);
  const publishes = [{ brand: 'orl' }];
  await container.get(ListingRepository).publishListing(listing?.id ?? 0, publishes);

  const { holds } = openWizard(container, listing?.id);

  await holds(editCrossListedListingModalAtom, { shouldShowModal: true, market: 'Orlenta' });
});

test('the wizard opens without the rules for headlines, and asks for them again', async () => {
  const container = await signIn('my');
  sandbox.faults.order({ request: 'GET /listings/v5/listings/rules', status: 503 });
  const { holds } = openWizard(container);
  await holds(initialLoadAtom, success());
  const rules = container.get(ListingRuleRepository);
  await waitFor(async () => expect(await rules.get(['headline'])).not.toEqual([]));
});
