import type { BuildProfileId } from '@core/env';
import { type ListingCreationEntity, ListingDao } from '@core/local-database';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { type Atom, createStore } from 'jotai';
import { listingCreationIdAtom, openListingCreationAtom } from '../../../base/parameterAtoms';
import { FetchReferenceDataUseCase } from '../../../data/loading/FetchReferenceDataUseCase';
import { signIn } from '../../../data/testing/signIn';

/** The wizard at work on a draft, with all services of its market. */
export async function openLocation(
  profile: BuildProfileId,
  answers: Partial<ListingCreationEntity> = {},
) {
  const container = await signIn(profile);
  await new Promise<void>((done) => {
    container.get(FetchReferenceDataUseCase).invoke().subscribe({ complete: done });
  });
  const drafts = container.get(ListingDao);
  const { id } = await drafts.upsertListing(null, (draft) => {
    Object.assign(draft, { projectCategoryTypeCode: 'R', ...answers });
  });
  const store = createStore();
  setUpContainer(store, container);
  store.set(openListingCreationAtom, {});
  store.set(listingCreationIdAtom, id);
  return {
    store,
    draft: () => drafts.get(id),
    /** Keeps atoms read, as the fields of the step do. */
    show: (...atoms: Atom<unknown>[]) => {
      for (const atom of atoms) store.sub(atom, () => {});
    },
    holds: <T>(atom: Atom<T>, wanted: unknown) => {
      store.sub(atom, () => {});
      return waitFor(() => expect(store.get(atom)).toEqual(wanted));
    },
  };
}
