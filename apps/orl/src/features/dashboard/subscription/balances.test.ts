import type { Balance, CreditKind } from '@orl/domain/contract/Inventory';
import { getBalance, getSubscribedPackagesData, processSubscribedPackagesData } from './balances';

const inventoryOf = (available: Partial<Record<CreditKind, Balance[]>>) => [
  {
    provisionedBy: [
      {
        provisioned: Object.entries(available).map(([type, balances]) => ({
          type,
          statuses: { available: 1 },
          statusBreakdown: { available: balances },
        })),
      },
    ],
  },
];
const balance = (expiryDate: string, total = 1) => ({ expiryDate, total });
const [a, b, c] = ['2090-01-01', '2091-01-01', '2092-01-01'] as const;

test('every kind tells of every package that has not ended', () => {
  const inventory = inventoryOf({
    listing: [balance(b), balance(a), balance('2020-01-01')],
    adcredit: [balance(b, 5)],
  });
  const packages = getSubscribedPackagesData(inventory);
  const none = { isCarryOver: false, total: 0 };
  expect(packages?.listingPackagesData).toEqual([balance(a), balance(b)]);
  expect(packages?.adPackagesData).toEqual([{ expiryDate: a, ...none }, balance(b, 5)]);
  expect(packages?.totavoPackagesData).toHaveLength(2);
  expect(getBalance(inventory)).toEqual({ listingBalance: 1, adBalance: 1 });
});

test('without products there is nothing to tell', () => {
  expect(getBalance([])).toBeUndefined();
  expect(getSubscribedPackagesData(null)).toBeUndefined();
});

test.each([
  ['one package', [balance(a)], true, []],
  ['packages as they are', [balance(a), balance(a, 2)], false, [balance(a), balance(a, 2)]],
  [
    'packages of one day together, and the first two',
    [balance(a), balance(a, 2), balance(b), balance(c)],
    true,
    [balance(a, 3), balance(b)],
  ],
])('below a balance stand %s', (_, packages, isMerged, shown) => {
  expect(processSubscribedPackagesData(packages, isMerged)).toEqual(shown);
});
