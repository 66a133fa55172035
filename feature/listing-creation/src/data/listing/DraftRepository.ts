import type { ListingCreationEntity, ListingDao } from '@core/local-database';

/** Writes answers of the agent into the draft of a listing. */
export abstract class DraftRepository {
  constructor(protected readonly dao: ListingDao) {}

  /** The operation that stores one answer as it is given; without a value it clears the answer. */
  protected writes<Field extends keyof ListingCreationEntity>(field: Field) {
    return (draftId: string, value?: ListingCreationEntity[Field] | null) =>
      this.write(draftId, { [field]: value });
  }

  /** Stores some answers at once. One without a value is cleared. */
  protected write(draftId: string, answers: Partial<ListingCreationEntity>) {
    return this.dao.upsertListing(draftId, (draft) => {
      Object.assign(draft, answers);
    });
  }
}
