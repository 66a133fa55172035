/** The codes of a list as a draft keeps it: one text, joined by commas. */
export const codesOf = (text?: string | null) => (text ?? '').split(',').filter(Boolean);
