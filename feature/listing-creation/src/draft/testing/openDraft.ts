import { type BuildProfileId, buildProfileId } from '@core/env';
import { HttpClient } from '@core/http';
import { createContainer } from '@core/injection';
import { type ListingCreationEntity, ListingDao, ReferenceDataDao } from '@core/local-database';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { type Atom, createStore } from 'jotai';
import { listingCreationIdAtom } from '../../base/parameterAtoms';

type Entry = [type: string, code: string, description?: string, parentCode?: string];

/** A wizard at work on a new draft, in a database of its own, without a network. */
export async function openDraft(
  answers: Partial<ListingCreationEntity> = {},
  {
    buildProfile = 'sg',
    references = [],
  }: { buildProfile?: BuildProfileId; references?: Entry[] } = {},
) {
  const container = createContainer();
  container.load(StorageModule);
  container.bind(buildProfileId).toConstantValue(buildProfile);
  container.bind(HttpClient).toConstantValue({} as HttpClient);
  const store = createStore();
  setUpContainer(store, container);

  await container.get(ReferenceDataDao).inserts(
    ...references.map(([type, code, description = code, parentCode]) => (row: object) => {
      Object.assign(row, { type, code, description, parentCode });
    }),
  );
  const drafts = container.get(ListingDao);
  const { id } = await drafts.upsertListing(null, (draft) => {
    Object.assign(draft, answers);
  });
  store.set(listingCreationIdAtom, id);
  return {
    container,
    store,
    id,
    draft: () => drafts.get(id),
    /** Keeps atoms read, as the controls of a screen do. */
    show: (...atoms: Atom<unknown>[]) => {
      for (const atom of atoms) store.sub(atom, () => {});
    },
  };
}
