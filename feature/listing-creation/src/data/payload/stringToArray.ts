/** The codes of a text in which they are joined by commas; nothing for an empty one. */
export const stringToArray = (text?: string | null) => (text ? text.split(',') : undefined);
