import { type FilePart, formValue } from './formValue';

export type FormFields = Record<string, string | number | FilePart | null | undefined>;

/** A multipart form of the fields that have a value, in their order. */
export async function formOf(fields: FormFields) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value == null) continue;
    form.append(name, typeof value === 'object' ? await formValue(value) : String(value));
  }
  return form;
}
