/** Phones type curly quotes by themselves; the search services know only the straight one. */
export const replaceQuotes = (text: string) => text.replace(/[\u2018\u2019`]/g, "'");

/**
 * What was typed or pasted, without the invisible marks and the no-break spaces of a number copied from the
 * contacts. Other blanks stay: keyboards part syllables with them that are still being composed.
 */
export const searchable = (text: string) =>
  replaceQuotes(text)
    .replace(/\p{Cf}/gu, '')
    .replaceAll('\u00a0', ' ');
