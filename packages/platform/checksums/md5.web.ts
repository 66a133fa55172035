import { md5 as digest } from '@noble/hashes/legacy.js';

/** Browsers have no MD5 of their own. */
export const md5: typeof import('./md5').md5 = async (content) => new Uint8Array(digest(content));
