import {
  FieldName,
  type ListingCreationEntity,
  ListingDao,
  NonPersistentDatabase,
} from '@core/local-database';
import type { ListingRepository } from '../../../data/listing/ListingRepository';

export type Draft = Partial<ListingCreationEntity>;

/** A repository with one draft, "1", in a market that shows every field but the hidden ones. */
export async function listingsWith(draft: Draft, hidden: readonly string[] = []) {
  const dao = new ListingDao(new NonPersistentDatabase('app'), undefined);
  await dao.upsertListing(null, (row) => {
    Object.assign(row, draft);
  });
  const shown = Object.values(FieldName).filter((id) => !hidden.includes(id));
  return {
    get: (id: string) => dao.get(id),
    getListingConfig: async () => shown.map((id) => ({ id })),
  } as unknown as ListingRepository;
}
