/*
 * Checks findAll by putting brackets around the highlighted chunks and joining them all again, so
 * a gap or a repeated piece in the result fails as well as a wrong match.
 */
import { findAll } from '@vd/kit/findAll';

// In the third case "ysh" overlaps both other words, yet one chunk comes out. With prefix on, the
// 2 in #12 follows a digit and is passed over.
test.each([
  ['in capitals or not', 'Marina Bay', ['bay'], false, 'Marina [Bay]'],
  ['as they are typed', 'Tower (A.1) A01', ['(a.1'], false, 'Tower [(A.1]) A01'],
  ['side by side as one', 'Bayshore', ['bay', 'shore', 'ysh'], false, '[Bayshore]'],
  ['anywhere', 'Bay Sunbay', ['bay'], false, '[Bay] Sun[bay]'],
  ['by their beginning', 'Bay Sunbay #12 A-bay', ['bay', '2'], true, '[Bay] Sunbay #12 A-[bay]'],
  ['by their beginning, in Thai', 'คอนโดริมน้ำ', ['ริม'], true, 'คอนโด[ริม]น้ำ'],
  ['not when they are empty', 'Bay', ['', ''], true, 'Bay'],
  ['after an emoji', '🏠 Bay', ['bay'], true, '🏠 [Bay]'],
  ['not in an empty text', '', ['bay'], false, ''],
])('words are found %s', (_, text, searchWords, prefix, expected) => {
  const chunks = findAll({ textToHighlight: text, searchWords, autoEscape: true, prefix });
  const shown = chunks.map(({ start, end, highlight }) => {
    const part = text.slice(start, end);
    return highlight ? `[${part}]` : part;
  });

  expect(shown.join('')).toBe(expected);
});
