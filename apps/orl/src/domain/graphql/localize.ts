/** A text in the languages of the brand, of which the shell speaks English alone. */
export type LocalizedText = string | { en_GB?: string | null };

export const localize = (text: LocalizedText | null | undefined) =>
  typeof text === 'string' ? text || null : (text?.en_GB ?? null);
