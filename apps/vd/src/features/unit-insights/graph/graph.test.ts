import { getBedBathValues } from './getBedBathValues';
import { calculateTotalTransactionCount, generateChartCategories } from './measures';
import { buildGraphMonths } from './PastTransactionsGraphScreen';
import { calculateYAxisRange, calculateYDomain, ticksOf } from './verticalRange';

test.each([
  ['TransactionCount', 'Sale', [3, 8], [0, 9], [0, 3, 6, 9, 9]],
  ['MedianPsf', 'Sale', [1234, 1567], [1200, 1600], [1200, 1300, 1400, 1500, 1600]],
  ['MedianPsf', 'Sale', [45, 87], [40, 90], [40, 53, 65, 78, 90]],
  ['MedianPsf', 'Rent', [2.4, 3.8], [2, 4], [2, 3, 3, 4, 4]],
  ['MedianPrice', 'Rent', [1200, 1500], [1100, 1500], [1100, 1200, 1300, 1400, 1500]],
  ['MedianPsf', 'Sale', [], [0, 0], [0, 0, 0, 0, 0]],
] as const)('%s for %s of %j is drawn within %j', (measure, intent, values, range, ticks) => {
  const domain = calculateYDomain(values, measure, intent);
  expect(domain).toEqual(range);
  expect(ticksOf(domain, measure)).toEqual(ticks);
});

test('a range cannot end before it begins', () => {
  expect(() => calculateYAxisRange(5, 3)).toThrow('minValue cannot be greater than maxValue');
});

const month = (year: number, number: number, psf?: number, transactionCount = 1) => ({
  year,
  month: number,
  psf: { median: psf },
  transactedPrice: { median: 900_000 },
  transactionCount,
});

test('the trends of all sizes make one graph, the oldest month first', () => {
  const months = buildGraphMonths([
    { size: 1200, trend: [month(2024, 1, 1800, 2), month(2024, 3)] },
    { size: 650, trend: [month(2023, 12, 1700), month(2024, 1, 1750)] },
  ]);

  expect(months.map(({ monthNames }) => monthNames)).toEqual(['Dec 23', 'Jan 24', 'Mar 24']);
  expect(months[1]).toMatchObject({ '1200sqft': 1800, '650sqft_medianPrice': 900_000 });
  expect(months[2]).toEqual({ monthNames: 'Mar 24' });
  expect(calculateTotalTransactionCount(months[1])).toBe(3);
  expect(generateChartCategories('TransactionCount', months)).toEqual([
    { key: '650sqft_transactionCount', label: '650 sqft', color: '#0071EA' },
    { key: '1200sqft_transactionCount', label: '1200 sqft', color: '#FF5405' },
  ]);
});

test.each([
  [['All 2-Beds', '2 Bed 1 Bath', '2 Bed 2 Bath'], '2', '', 'All 2-Beds'],
  [['3 Bed 2 Bath'], '3', '2', '3 Bed 2 Bath'],
  [['3 Bed'], '3', '', '3 Bed'],
  [['2'], '2', '', ''],
  [[], '', '', ''],
])('%j means "%s" bedrooms and "%s" bathrooms', (selection, bed, bath, processedItem) => {
  expect(getBedBathValues(selection)).toEqual({ bed, bath, processedItem });
});
