import { formatValuationEstimatesForUI } from './formatValuationEstimatesForUI';
import {
  getBathroomCountFromSelection,
  getBedroomCountFromSelection,
  getDisplayText,
  handleHierarchicalSelection,
  isValidHierarchicalSelection,
  transformHaldenToUnitTypeTicklist,
} from './unitTypes';

const metadata = (sales: object) => ({ salesMetadataSG: { metadata: sales } });
const list = [
  { item: 'All Studios' },
  ...transformHaldenToUnitTypeTicklist(
    metadata({
      bedBreakdown: [
        { bed: '1', bathrooms: ['1'] },
        { bed: '2', bathrooms: ['1', '2'] },
        { bed: '3', bathrooms: ['2', '3', '4'] },
        { bed: '5' },
      ],
    }),
  ),
];
const twoBeds = ['All 2-Beds', '2 Bed 1 Bath', '2 Bed 2 Bath'];

test('the unit types are those that were sold', () => {
  expect(list.map(({ item }) => item)).toEqual([
    'All Studios',
    'All 1-Bed',
    'All 2-Beds',
    'All 3-Beds',
    'All 5-Beds',
  ]);
  expect(list[2]).toEqual({
    item: 'All 2-Beds',
    sublist: [{ item: '2 Bed 1 Bath' }, { item: '2 Bed 2 Bath' }],
  });
  expect(transformHaldenToUnitTypeTicklist(metadata({ bedrooms: ['1', '4'] }))).toEqual([
    { item: '1 Bed' },
    { item: '4 Bed' },
  ]);
  expect(transformHaldenToUnitTypeTicklist({ rentalMetadataSG: {} })).toEqual([]);
});

test.each([
  ['a group brings its parts', 'All 2-Beds', ['3 Bed 2 Bath'], twoBeds],
  ['a chosen group goes with its parts', 'All 2-Beds', twoBeds, []],
  ['a chosen part takes its group along', '2 Bed 1 Bath', twoBeds, []],
  ['a part takes the place of another', '2 Bed 1 Bath', ['3 Bed 2 Bath'], ['2 Bed 1 Bath']],
  ['and of one that stands alone', '2 Bed 1 Bath', ['All Studios'], ['2 Bed 1 Bath']],
  ['the second of two completes the group', '2 Bed 2 Bath', twoBeds.slice(0, 2), twoBeds],
  ['what is not offered changes nothing', '9 Bed', ['3 Bed 2 Bath'], ['3 Bed 2 Bath']],
])('%s', (_, item, selection, expected) => {
  expect(handleHierarchicalSelection(item, selection, list)).toEqual(expected);
});

test.each([
  [[], true],
  [twoBeds, true],
  [['2 Bed 1 Bath'], true],
  [['All 5-Beds'], true],
  [['All 2-Beds', '2 Bed 1 Bath'], false],
  [['2 Bed 1 Bath', '2 Bed 2 Bath'], false],
  [[...twoBeds, '3 Bed 2 Bath'], false],
  [['All Studios', 'All 5-Beds'], false],
])('that %j can be chosen is %s', (selection, expected) => {
  expect(isValidHierarchicalSelection(selection, list)).toBe(expected);
});

test.each([
  [[], 'Sale', 'Select unit type', '0', '0'],
  [twoBeds, 'Sale', 'All 2-Beds', '2', '0'],
  [['3 Bed 2 Bath'], 'Sale', '3 Bed 2 Bath', '3', '2'],
  [['3 Bed'], 'Sale', '3 Bed', '0', '0'],
  [['1'], 'Rent', '1 Bedroom', '1', '0'],
  [['0'], 'Rent', '0 Bedrooms', '0', '0'],
] as const)('%j for %s reads "%s"', (selection, intent, text, bedrooms, bathrooms) => {
  expect(getDisplayText(selection, intent, list)).toBe(text);
  expect(getBedroomCountFromSelection(selection)).toBe(bedrooms);
  expect(getBathroomCountFromSelection(selection)).toBe(bathrooms);
});

test('estimates read as prices or per square foot, at most fifty', () => {
  const estimate = { areaSqft: 1000, minPrice: 999_999, maxPrice: 1_250_000 };
  expect(formatValuationEstimatesForUI([estimate])).toEqual([
    { label: '1,000 sqft', range: 'S$ 1000K - S$ 1.25M' },
  ]);
  expect(formatValuationEstimatesForUI([estimate], 'psf')[0]?.range).toBe(
    'S$ 1,000 - S$ 1,250 psf',
  );
  expect(formatValuationEstimatesForUI(Array(60).fill(estimate))).toHaveLength(50);
});
