type Style = object | false | null | undefined;

/** One record of many styles, in which the later ones win. */
export const mergeStyles = (...styles: (Style | readonly Style[])[]): object =>
  Object.assign({}, ...styles.flat());
