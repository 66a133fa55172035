import type { Transaction } from '../store/records';
import { choosePart, optionsOf, sortStrings } from './partsOfAddress';

test.each([
  [
    ['10', '2', 'B', '1A', 'A'],
    ['1A', '2', '10', 'A', 'B'],
  ],
  [
    ['12A', '12'],
    ['12A', '12'],
  ],
  [
    ['2', '-3'],
    ['-3', '2'],
  ],
])('%j are sorted as people count', (texts, sorted) => {
  expect(sortStrings(texts)).toEqual(sorted);
});

test('each part is chosen within the one before, and where there is no choice by itself', () => {
  const sales = [
    ['23', '10', '01'],
    ['25', '02', '04'],
    ['25', '02', '06'],
    ['23', '9', '01'],
  ].map(([buildingNumber, floor, stack], id): Transaction => {
    return { id: String(id), buildingNumber, floor, stack };
  });
  const parts = ['buildingNumber', 'floor', 'stack'] as const;

  expect(optionsOf(sales, parts, ['23'])).toEqual(['9', '10']);
  expect(choosePart(sales, parts, ['25']).chosen).toEqual(['25', '02']);
  expect(choosePart(sales, parts, ['23', '9'])).toEqual({
    chosen: ['23', '9', '01'],
    sales: [sales[3]],
  });
});
