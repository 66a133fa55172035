import { createFormatter } from '../formatters/createFormatter';
import { createAttribute } from './createAttribute';

const attribute = (entry: Parameters<typeof createAttribute>[0]) => {
  const made = createAttribute(entry);
  if (!made) throw new Error('There is no attribute.');
  return made;
};

test.each([
  [{ is: 'equals', field: '$.a', value: 'SALE' }, { a: 'SALE' }, true],
  [{ is: 'equals', field: '$.a', value: 1 }, { a: '1' }, false],
  [{ is: 'disabled', field: '$.a', value: 1 }, { a: 1 }, false],
  [{ is: 'empty', field: '$.a.b' }, { a: {} }, true],
  [{ is: 'empty', field: '$.a' }, { a: 0 }, false],
  [{ is: 'dateBeforeReadyMove', field: '$.a' }, {}, true],
  [{ is: 'dateBeforeReadyMove', field: '$.a' }, { a: Date.now() - 1000 }, true],
  [{ is: 'dateBeforeReadyMove', field: '$.a' }, { a: '2999-01-01' }, false],
  [{ is: 'dateBeforeReadyMove' }, {}, false],
] as const)('%j holds for %j: %s', (entry, listing, holds) => {
  expect(attribute(entry).isValid(undefined, listing)).toBe(holds);
});

test.each([
  ['unitNumberField', '12345', '12-345'],
  ['unitNumberField', '12-345', '12-345'],
  ['unitNumberField', '#12345', '12-345'],
  ['unitNumberField', '1234', '12-34'],
  ['unitNumberField', 'ab12', '12'],
  ['unitNumberField', '0123A', '01-23A'],
  ['unitNumberField', 123, 123],
  ['priceField', 1234567.5, '1,234,567'],
  ['onlyInteger', '1a2', '12'],
  ['counter', 'text', undefined],
] as const)('%s shows %j as %j', (is, value, shown) => {
  expect(attribute({ is }).format(value)).toBe(shown);
});

test.each([
  [{ postal_code: '449281', street_no: '8', street_name: 'Main Street' }, '449281 (8 Main Street)'],
  [
    { postal_code: '449281', street_no: '8', street_name: '8 Main Street' },
    '449281 (8 Main Street)',
  ],
  [{ postal_code: '47820', street_no: '1', street_name: 'Jalan 8/1' }, '47820 (1 Jalan 8/1)'],
  [{ postal_code: '47820', street_name: 'Jalan 8/1' }, '47820 (Jalan 8/1)'],
  [{ postal_code: '449281' }, '449281'],
  [{ street_name: '<en>Main Street</en><th>ถนนใหญ่</th>' }, 'Main Street'],
  [{}, ''],
])('%j reads %s', (address, text) => {
  expect(createFormatter('existingPostalCode').format({}, address, 'en')).toBe(text);
});
