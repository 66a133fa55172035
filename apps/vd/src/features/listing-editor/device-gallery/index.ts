export { AlbumsScreen } from './AlbumsScreen';
export { GalleryScreen } from './GalleryScreen';
