export { type FormFields, formOf } from './formOf';
export type { FilePart } from './formValue';
