export { addressBelow } from './addressBelow';
export { encodeText } from './encodeText';
export { links } from './links';
export { type StoreListing, storePage } from './storePage';
