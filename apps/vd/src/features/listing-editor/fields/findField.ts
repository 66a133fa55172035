import type { FieldRecord } from './FieldRecord';

/** The fields of a step go by their tags, those within another field by their names. */
export function findField(
  records: readonly FieldRecord[],
  name: string,
  isWithin = false,
): FieldRecord | undefined {
  for (const record of records) {
    const isGroup = record.childrens && record.childrens.length > 0;
    const found =
      isGroup && record.tag !== name
        ? findField(record.childrens ?? [], name, true)
        : (record.tag === name || (isWithin && record.field.name === name)) && record;
    if (found) return found;
  }
  return undefined;
}

export const hasId = ({ tag, field }: FieldRecord, id: string) => tag === id || field.name === id;

/** A field by its tag or name, also one within another. */
export function findFieldById(fields: readonly FieldRecord[], id?: string): FieldRecord | null {
  if (!id) return null;
  for (const field of fields) {
    const found = findFieldById(field.childrens ?? [], id);
    if (found) return found;
    if (hasId(field, id)) return field;
  }
  return null;
}
