/*
 * Runs small pieces of metadata through the same two calls and checks both the types offered and
 * the one chosen by default.
 */
import type { TransactionMetadata } from '../../store/records';
import { defaultTypeOf, unitTypesOf } from './unitTypesOf';

const sales = (metadata: NonNullable<TransactionMetadata['salesMetadataSG']>['metadata']) => ({
  salesMetadataSG: { metadata },
});
/**
 * Only bed 1 lists bathrooms. Without studios the default is therefore '1 Bed 1 Bath', the first
 * entry of the first sublist, and not the whole group 'All 1-Bed'.
 */
const bedBreakdown = [{ bed: '1', bathrooms: [1] }, { bed: '2' }];

test.each<[string, TransactionMetadata, 'Sale' | 'Rent', string[], string | undefined]>([
  ['nothing known', {}, 'Sale', [], undefined],
  [
    'studios',
    sales({ bedrooms: ['0', '1', '2'], bedBreakdown }),
    'Sale',
    ['All Studios', 'All 1-Bed', 'All 2-Beds'],
    'All Studios',
  ],
  [
    'no studios',
    sales({ bedrooms: ['1', '2'], bedBreakdown }),
    'Sale',
    ['All 1-Bed', 'All 2-Beds'],
    '1 Bed 1 Bath',
  ],
  ['no bathrooms', sales({ bedrooms: ['2', '3'] }), 'Sale', ['2 Bed', '3 Bed'], '2 Bed'],
  [
    'rentals',
    { rentalMetadataSG: { metadata: { bedrooms: ['N.A.', '1', '2'] } } },
    'Rent',
    ['1', '2'],
    '1',
  ],
])('%s', (_, metadata, intent, offered, chosen) => {
  const types = unitTypesOf(metadata, intent);
  expect(types.map(({ item }) => item)).toEqual(offered);
  expect(defaultTypeOf(types, intent)).toBe(chosen);
});
