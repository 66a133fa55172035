import type { ListingCreationEntity } from '@core/local-database';

/** What a draft says. Here a missing answer is undefined, so that null can be said on purpose. */
export type Answers = {
  [Field in keyof ListingCreationEntity]: Exclude<ListingCreationEntity[Field], null> | undefined;
};

export const answersOf = (draft: ListingCreationEntity) =>
  Object.fromEntries(
    Object.entries(draft).map(([field, value]) => [field, value ?? undefined]),
  ) as Answers;
