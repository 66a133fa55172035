import { type BuildProfileId, buildProfileId } from '@core/env';
import { HttpClient } from '@core/http';
import { createContainer } from '@core/injection';
import type { ListingCreationEntity } from '@core/local-database';
import { ListingDao } from '@core/local-database';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { createStore } from 'jotai';
import { listingCreationIdAtom } from '../../core/parameterAtoms';

/** A wizard at work on a new draft, in a database of its own, without a network. */
export async function openDraft(
  answers: Partial<ListingCreationEntity> = {},
  buildProfile: BuildProfileId = 'sg',
) {
  const container = createContainer();
  container.load(StorageModule);
  container.bind(buildProfileId).toConstantValue(buildProfile);
  container.bind(HttpClient).toConstantValue({} as HttpClient);
  const store = createStore();
  setUpContainer(store, container);

  const drafts = container.get(ListingDao);
  const { id } = await drafts.upsertListing(null, (draft) => {
    Object.assign(draft, answers);
  });
  store.set(listingCreationIdAtom, id);
  return { container, store, id, draft: () => drafts.get(id) };
}
