export { fileField } from './fileField';
export type { Upload } from './transferFile';
export { uploadFile } from './uploadFile';
