/** In these patterns, typed characters stand for themselves. */
const escaped = (text: string, characters: RegExp) => text.replace(characters, '\\$&');

/** Any apostrophe stands for all of them: phones type curly ones, others straight ones. */
export const escapeRegExp = (text: string) =>
  escaped(text, /[.*+?^=!:${}()|[\]/\\]/g).replace(/['`\u2018\u2019]/g, "['`\u2018\u2019]");

/** The beginning of an e-mail address. */
export const createRegexEmail = (text: string) =>
  new RegExp(`^(${escaped(text.trim(), /[-/\\^$*+?.()|[\]{}]/g)})`, 'i');

/** Part of a phone number or user name, which may be stored with blanks. */
export const createRegexPattern = (text: string) =>
  new RegExp(
    `(${Array.from(text, (character) => escaped(character, /[+*.[\]{}()^|?\\]/)).join('\\s*')})`,
    'g',
  );

/** The whole text, wherever it stands. */
export const phrasePattern = (text: string) => new RegExp(`(${escapeRegExp(text.trim())})`, 'gi');

/** The beginnings of words; nothing when no word was typed. */
export function wordsPattern(text: string) {
  const words = text.split(' ').filter(Boolean);
  const alternatives = words.map((word) => escapeRegExp(word.toLowerCase())).join('|');
  return alternatives ? new RegExp(`\\b(${alternatives})`, 'gi') : undefined;
}

export const withoutBlanks = (text: string) => text.replace(/\s/g, '');
