import { buildPageItems } from './buildPageItems';

test.each([
  [1, 1, '1'],
  [3, 5, '1 2 3 4 5'],
  [3, 6, '1 2 3 … | 6'],
  [4, 6, '1 … | 4 5 6'],
  [5, 10, '1 … 5 … | 10'],
  [8, 10, '1 … | 8 9 10'],
])('on page %i of %i there are %s', (current, total, expected) => {
  const signs = { ellipsis: '…', divider: '|' };
  const items = buildPageItems(current, total).map((item) =>
    item.type === 'page' ? item.page : signs[item.type],
  );
  expect(items.join(' ')).toBe(expected);
});
