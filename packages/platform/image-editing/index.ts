export { editImage, type ImageChanges } from './editImage';
