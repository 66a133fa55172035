import type { FieldRecord } from '../fields/FieldRecord';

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
