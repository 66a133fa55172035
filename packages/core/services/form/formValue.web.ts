import type { FilePart } from './formValue';

/** A browser's form takes the content of a file, not its address. */
export async function formValue({ uri, type, name }: FilePart) {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
