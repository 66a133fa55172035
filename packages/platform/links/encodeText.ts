/** Percent-encodes for an address. Half an emoji, as cut texts end in, becomes a question mark. */
export const encodeText = (text: string) =>
  encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD'));
