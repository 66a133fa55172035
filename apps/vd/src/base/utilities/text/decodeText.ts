/** Decodes percent escapes; a text with a malformed one stays as it came. */
export const decodeText = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};
