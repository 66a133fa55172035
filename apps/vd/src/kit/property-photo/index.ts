export { PropertyPhoto, type PropertyPhotoProps } from './PropertyPhoto';
