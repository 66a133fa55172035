import type { ListingCreationEntity } from '@core/local-database';

/** Answers that hold no value any more. */
export const cleared = <Field extends keyof ListingCreationEntity>(...fields: Field[]) =>
  Object.fromEntries(fields.map((field) => [field, null])) as { [Key in Field]: null };
