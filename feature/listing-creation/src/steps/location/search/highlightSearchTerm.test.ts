import { highlightSearchTerm } from './highlightSearchTerm';

test.each([
  ['Menara Kita (Block+B)', 'MENARA', '[Menara] Kita (Block+B)'],
  ['Menara Kita (Block+B)', '(block+b)', 'Menara Kita [(Block+B)]'],
  ['Bayu Bay', 'bay', '[Bay]u [Bay]'],
  ['Menara Kita', ' ', 'Menara Kita'],
  ['Menara Kita', 'a.', 'Menara Kita'],
])('"%s", searched by "%s", reads %s', (text, term, expected) => {
  const pieces = highlightSearchTerm(text, term);
  expect(pieces.map((it) => (it.highlighted ? `[${it.text}]` : it.text)).join('')).toBe(expected);
});
