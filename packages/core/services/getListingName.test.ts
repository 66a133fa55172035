import { getListingName } from './getListingName';

test.each([
  ['Holland Grove, 3-bedroom Apartment', 'Apartment', 'Holland Grove', 'Holland Grove'],
  ['741 Yishun Avenue 5, 1-bedroom HDB 2-Room Flat', 'HDB 2-Room Flat', '', '741 Yishun Avenue 5'],
  ['Joo Chiat Corner, Shophouse', 'Shophouse', '', 'Joo Chiat Corner'],
  ['Rama 9 Suites คอนโดมิเนียม 1 ห้องนอน', 'คอนโดมิเนียม', '', 'Rama 9 Suites'],
  ['Charoen Krung อาคารพาณิชย์', 'อาคารพาณิชย์', 'Charoen Krung', 'Charoen Krung'],
  // In an agent's own words.
  ['Bright Condominium', 'Condominium', '', 'Bright Condominium'],
  ['Rama 9 Suites', undefined, 'Rama', 'Rama 9 Suites'],
  ['Quiet, near the park', undefined, '', 'Quiet, near the park'],
])(
  '"%s" with the type %s below it, of the project "%s" reads "%s"',
  (title, typeText, name, expected) => {
    expect(getListingName(title, { name, typeText })).toBe(expected);
  },
);
