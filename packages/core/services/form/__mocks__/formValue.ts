import type { FilePart } from '../formValue';

/** A test runs on no phone, which would read the file. */
export const formValue = async ({ name, type }: FilePart) => new File(['content'], name, { type });
