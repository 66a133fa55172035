import { type FieldRecord, fieldKeyOf } from '../fields/FieldRecord';
import { hasId } from './findFieldById';

/** The place of a field, or of the group that holds it; -1 when there is none. */
export const findCurrentFieldIndex = (
  fields: readonly FieldRecord[] | undefined,
  id: string,
  excluded: readonly string[] = [],
): number =>
  fields?.findIndex(
    (field) =>
      findCurrentFieldIndex(field.childrens, id) >= 0 ||
      (hasId(field, id) && !excluded.includes(fieldKeyOf(field))),
  ) ?? -1;
