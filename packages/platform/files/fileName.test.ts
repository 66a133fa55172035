import { fileName } from './fileName';

test.each([
  ['invoice-12.pdf', 'invoice-12.pdf'],
  ['รายงาน 5%.pdf', 'รายงาน 5%.pdf'],
  ['2024/05\\7.pdf', '2024-05-7.pdf'],
  ['../../auth.json', '..-..-auth.json'],
  ['file:///etc/hosts', 'file:---etc-hosts'],
  ['..', 'file'],
  [' ', 'file'],
])('%j is kept as %j', (given, kept) => {
  expect(fileName(given)).toBe(kept);
});
