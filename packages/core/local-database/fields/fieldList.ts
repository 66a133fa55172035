import type { FieldConfig, FieldTable } from './FieldConfig';
import { FieldName } from './FieldName';

/** The rows of a table as a list, in the order of the names. */
export const fieldList = (table: FieldTable): readonly FieldConfig[] =>
  Object.values(FieldName).flatMap((id) => (table[id] ? [{ id, ...table[id] }] : []));
