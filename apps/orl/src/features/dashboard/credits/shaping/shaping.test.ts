import type { Balance, Conversion, CreditKind, Product } from '@orl/domain/contract/Inventory';
import { massageInventoryConversionData, massageTotavoCreditConversionData } from './conversions';
import { getInventory, getInventoryHistory } from './getInventory';
import { getSubscriptionTagStyle } from './getSubscriptionTagStyle';
import { handleError } from './inventorySummary';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-03-01T12:00:00') });
});
afterEach(() => jest.useRealTimers());

const [ended, soon, late] = ['2027-02-01', '2027-03-20', '2027-12-31'];

const product = (type: CreditKind, provisioned: Balance[], available: Balance[] = []): Product => ({
  type,
  statuses: { provisioned: 9, used: 0 },
  statusBreakdown: { provisioned, available },
});
const balance = (expiryDate: string, total: number, code = 1): Balance => ({
  expiryDate,
  total,
  summaryType: { code },
});

const partsOf = (rows: ReturnType<typeof getInventory>, title: string) =>
  rows
    .find((row) => row.title === title)
    ?.subsectionData?.map((row) => [row.title, row.data, row.highlighted]);

test('a line holds a number for each kind of credits, or a dash', () => {
  const products = [product('adcredit', [balance(late, 9)])];
  expect(getInventory({ products })).toEqual([
    { title: '', data: ['Listings', 'Ad credits', 'Featured credits'] },
    { title: 'Allocated', data: ['-', 9, '-'] },
    { title: 'Used', data: ['-', 0, '-'] },
    { title: 'Remaining', data: ['-', '-', '-'] },
  ]);
});

const products = [
  product('listing', [balance(soon, 1), balance(late, 2)], [balance(late, 2)]),
  product(
    'adcredit',
    [balance(late, 5), balance(late, 7, 5), balance(ended, 3)],
    [balance(late, 4)],
  ),
];

test('credits of one package and day stand in one row, the latest first', () => {
  const rows = getInventory({ products });
  expect(partsOf(rows, 'Allocated')).toEqual([
    ['Subscription package, valid until 31 Dec 2027', [2, 12, 0], false],
    ['Subscription package, valid until 20 Mar 2027', [1, 0, 0], true],
    ['Subscription package, valid until 1 Feb 2027', [0, 3, 0], true],
  ]);
  expect(partsOf(rows, 'Remaining')).toEqual([['Valid until 31 Dec 2027', [2, 4, 0], false]]);
});

test('with the new prices, converted credits come last and only what has ended is marked', () => {
  const given = { products, repricingActivation: true, isTVPEnabled: true };
  expect(partsOf(getInventory(given), 'Allocated')).toEqual([
    ['Subscription package, valid until 31 Dec 2027', [5, 0], false],
    ['Subscription package, valid until 1 Feb 2027', [3, 0], true],
    ['Credits converted from your earlier package, valid until 31 Dec 2027', [7, 0], false],
  ]);

  const [, allocated] = getInventoryHistory({ products, repricingActivation: true });
  expect(allocated?.subsectionData?.some(({ highlighted }) => highlighted)).toBe(false);
  expect(allocated).toMatchObject({ enableShowMore: true, showMoreLimit: 3 });
});

const conversion = (
  brand: string,
  type: CreditKind,
  fromType: CreditKind | null,
  total: number,
): Conversion => ({
  brand,
  type,
  fromType,
  statuses: { provisioned: total },
  statusBreakdown: { provisioned: [balance(ended, total, 5)] },
});

test('converted credits stand beside what they were', () => {
  const { total, sections } = massageInventoryConversionData([
    conversion('orl', 'credit', null, 2),
    conversion('orl', 'adcredit', 'credit', 12),
    conversion('orl', 'adcredit', 'listing', 4),
  ]);
  expect(total).toEqual({ listing: 0, adcredit: 16, feature: 2 });
  expect(sections.map(({ rows }) => rows)).toEqual([
    [expect.objectContaining({ listing: 0, adcredit: 12, feature: 2, isExpired: true })],
    [expect.objectContaining({ listing: 0, adcredit: 4, feature: 0, isExpired: true })],
  ]);
});

test('ad credits of the main brand are not told of', () => {
  const { total, sections } = massageTotavoCreditConversionData(
    [
      conversion('orl', 'adcredit', null, 60),
      conversion('vd', 'adcredit', null, 30),
      conversion('orl', 'totavocredit', 'adcredit', 10),
      conversion('vd', 'totavocredit', 'adcredit', 5),
    ],
    'https://portal.example',
  );
  expect(total).toEqual({ adcredit: 60, totavo: 15 });
  expect(sections).toMatchObject([
    { key: 'vd', adcredit: '-', totavo: 5 },
    { key: 'orl', adcredit: 60, totavo: 10 },
  ]);
});

test('the first tier found in the name of a package colours it', () => {
  const colorOf = (name?: string) => getSubscriptionTagStyle(name).backgroundColor;
  expect(colorOf('Platinum, was GOLD')).toBe(colorOf('gold'));
  expect(colorOf('Elite')).not.toBe(colorOf('gold'));
  expect(colorOf()).toBe(colorOf('unknown'));
});

test.each([
  [403, ['EXPIRY_CUSTOMER'], true],
  [403, ['OTHER', 'EXPIRY_CUSTOMER'], undefined],
  [500, ['EXPIRY_CUSTOMER'], undefined],
])('status %s with %j: the account has expired: %s', (statusCode, errors, accountExpired) => {
  const graphQLErrors = [{ message: 'One', statusCode, errors }, { message: 'Two' }];
  expect(handleError({ graphQLErrors, message: '' })).toEqual({
    accountExpired,
    errorMessage: 'One\nTwo',
  });
});
