/** The key of the text for this count: the base key with "_singular" or "_plural" after it. */
export const localeSingularOrMultiple = (key: string, count: number) =>
  `${key}_${count === 1 ? 'singular' : 'plural'}`;
