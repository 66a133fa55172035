export function containsSymbol(symbols: readonly string[], text: unknown = '') {
  if (typeof text !== 'string') throw new TypeError('Input string should be of type string');
  if (!Array.isArray(symbols) || symbols.some((symbol) => typeof symbol !== 'string')) {
    throw new TypeError('Symbols should be an array of strings');
  }
  return symbols.some((symbol) => symbol !== '' && text.includes(symbol));
}
