/**
 * Writes values into a path: pathOf`v1/media/${id}`. Each stays one segment of the path, whatever
 * it holds.
 */
export const pathOf = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  parts.reduce((path, part, index) => path + encodeSegment(values[index - 1] ?? '') + part);

/** A dot is never encoded, so "." and ".." need a hand of their own. */
const encodeSegment = (value: string | number) =>
  encodeURIComponent(value).replace(/^\.{1,2}$/, (dots) => dots.replaceAll('.', '%2E'));
