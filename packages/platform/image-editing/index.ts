export { editImage, type ImageChanges, imageSize } from './editImage';
