export type Translate = (key: string, values?: Record<string, unknown>) => string;

/** The text for one thing or for several. Their number is the only value of the text. */
export function counted(t: Translate, key: string, value: Record<string, number>) {
  const isPlural = Object.values(value).some((count) => count > 1);
  return t(`${key}_${isPlural ? 'plural' : 'singular'}`, value);
}
