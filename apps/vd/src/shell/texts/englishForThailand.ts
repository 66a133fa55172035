import type { Texts } from './Texts';

/** What Thailand calls by other names than Singapore. */
export const texts: Texts = {};
