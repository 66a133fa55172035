/** Cuts a text at every place where the search term occurs, in whatever letter case. */
export function highlightSearchTerm(text: string, searchTerm: string) {
  if (!searchTerm.trim()) return [{ text, highlighted: false }];
  const literal = searchTerm.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  // The group keeps the occurrences: they are every second piece.
  return text
    .split(new RegExp(`(${literal})`, 'gi'))
    .map((piece, index) => ({ text: piece, highlighted: index % 2 === 1 }));
}
