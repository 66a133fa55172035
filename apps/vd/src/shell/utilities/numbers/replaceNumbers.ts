/** Puts another amount in the place of the first one in a text. */
export const replaceNumbers = (text: string, replacement: string) =>
  text.replace(/[\d,]+/, () => replacement);
