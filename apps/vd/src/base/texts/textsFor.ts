/** The texts that several subjects share, but for a word in their keys. */
export const textsFor = <Subject extends string, Text>(
  subjects: readonly Subject[],
  textsOf: (subject: Subject) => Record<string, Text>,
): Record<string, Text> => Object.assign({}, ...subjects.map(textsOf));
