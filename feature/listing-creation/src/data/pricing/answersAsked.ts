import type { FieldConfig, FieldName, ListingCreationEntity } from '@core/local-database';
import { isFieldVisible } from '../rules/isFieldVisible';

/** No question shows for them, and yet they hold: the unit of a size, and what a project has. */
const unasked: FieldName[] = ['unitDetailsLandSizeUom', 'propertyFacilities'];

/** A draft keeps its answers to questions that a later answer takes away. Here they are gone. */
export function answersAsked(
  draft: ListingCreationEntity,
  config: readonly FieldConfig[],
): ListingCreationEntity {
  const gone = config
    .map(({ id }) => id)
    .filter((field) => !unasked.includes(field) && !isFieldVisible(field, draft, config));
  return { ...draft, ...Object.fromEntries(gone.map((field) => [field, null])) };
}
