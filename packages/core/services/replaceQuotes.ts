/** Phones type curly quotes by themselves; the search services know only the straight one. */
export const replaceQuotes = (text: string) => text.replace(/[\u2018\u2019`]/g, "'");
