/*
 * In the browser, takes an object with uri and width for a packed picture.
 */
import type { PackedPicture } from './isPackedPicture';

export const isPackedPicture = (source: unknown): source is PackedPicture =>
  typeof source === 'object' && source !== null && 'uri' in source && 'width' in source;
