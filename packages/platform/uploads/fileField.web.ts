/** A browser's form takes the content of a file, not its address. */
export const fileField: typeof import('./fileField').fileField = async (uri, { name, type }) =>
  new File([await (await fetch(uri)).blob()], name, { type });
