export {
  type Album,
  type LibraryMedium,
  type LibraryPage,
  photoLibrary,
} from './photoLibrary';
export { type MediaKind, type PickedMedium, photos } from './photos';
