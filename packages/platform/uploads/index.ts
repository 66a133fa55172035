export type { Upload } from './transferFile';
export { uploadFile } from './uploadFile';
