/** What a text from outside says; undefined when it is no JSON. */
export const parseJson = (text = ''): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
