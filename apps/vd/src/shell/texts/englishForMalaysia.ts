import type { Texts } from './Texts';

/** What Malaysia calls by other names than Singapore. */
export const texts: Texts = {};
