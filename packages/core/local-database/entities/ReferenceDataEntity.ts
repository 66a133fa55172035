import { optional, text } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

/** One entry of the service's reference lists; its type names the list. */
export const referenceDataTableScheme = new Table('reference_data', {
  code: text,
  description: text,
  parentCode: optional(text),
  parentName: optional(text),
  type: text,
});
export type ReferenceDataEntity = EntityOf<typeof referenceDataTableScheme>;
