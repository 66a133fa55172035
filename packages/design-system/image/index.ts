// The platform's image view, for screens that use its own props. The design system's frame around it
// is reached through `TesselImage`.
export { Image } from 'expo-image';
export type { ImageProps } from './Image';
export { TesselImage } from './TesselImage';
