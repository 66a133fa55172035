export { type Upload, uploadFile } from './uploadFile';
