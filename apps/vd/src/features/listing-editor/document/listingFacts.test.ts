import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';
import { createAttributes } from '../fields/attributes/createAttribute';
import { createSerializer } from '../fields/serializers/createSerializer';
import { formatFieldValue, textOf, unitOf, withText } from '../form/text';
import { buildRules } from '../rules/buildRules';
import { createValidation } from '../validation/createValidation';
import type { ListingDocument } from './ListingDocument';
import { readMedia } from './mediaSections';

const sized = (value: number | string, unit: string) => ({
  sizes: { floorArea: [{ value, unit }] },
});
const headline = (length: number) => `${'a'.repeat(length - 4)} &amp; b`;

test.each<[string, Country, string, value: unknown, ListingDocument, boolean]>([
  ['"&amp;" is one character', 'sg', 'headlineLength', headline(70), {}, true],
  ['and the 71st is one too many', 'sg', 'headlineLength', headline(71), {}, false],
  [
    'a price on ask may be a bare code',
    'sg',
    'ifPriced',
    undefined,
    { price: { type: 'POA' } },
    true,
  ],
  ['or a record', 'sg', 'ifPriced', undefined, { price: { type: { code: 'POA' } } }, true],
  ['a size may have separators', 'th', 'priceSane', 9_000_000, sized('1,250', 'sqm'), true],
  ['or be in metres', 'my', 'priceSane', 6_000_000, sized(100, 'sqm'), true],
  ['but a price has its limit', 'my', 'priceSane', 6_000_000, sized(100, 'sqft'), false],
  ['half an acre is some land', 'my', 'landSize', { value: '0.5', unit: 'acre' }, {}, true],
])('%s', (_, market, check, value, listing, isRight) => {
  jest.replaceProperty(Config, 'COUNTRY', market);
  const { validationMap } = buildRules(market, 'en');
  expect(createValidation(validationMap[check], check)?.isValid(value, listing)).toBe(isRight);
});

test.each([
  ['land_area_v1', [{ value: '2.5', unit: 'acre' }], '2.5', 'acre', '3.25'],
  ['land_area_v1', [{ value: '12,000', unit: 'sqft' }], '12000', 'sqft', '3.25'],
  ['land_area_v1', undefined, '', 'sqft', '3.25'],
  ['floor_area', [{ value: '1,076.4', unit: 'sqm' }], '1,076', 'sqm', '3'],
])('%s: %j reads "%s" %s, and keeps its unit', (tag, stored, shown, unit, kept) => {
  jest.replaceProperty(Config, 'COUNTRY', 'my');
  const { fieldsMap, attributesMap } = buildRules('my', 'en');
  const entry = fieldsMap[tag]?.children?.[0] ?? fieldsMap[tag];
  const attributes = createAttributes((entry?.attributes ?? []).map((name) => attributesMap[name]));
  const serializer = createSerializer(entry?.serializer);
  const member = tag === 'floor_area' ? 'floorArea' : 'landArea';
  const listing: ListingDocument = { sizes: { [member]: stored } };

  const value = serializer?.deserialize(listing);
  expect([formatFieldValue(textOf(value), attributes), unitOf(value, attributes)]).toEqual([
    shown,
    unit,
  ]);
  expect(listing.sizes?.[member]).toEqual(stored);
  serializer?.serialize(listing, withText(value, '3.25', attributes));
  expect(listing.sizes?.[member]).toEqual([{ value: kept, unit }]);
});

test('media whose ids are texts belong to the listing, and are no files on their way to it', () => {
  const written =
    '{"cover":{"id":"7"},"listing":[{"id":"7"},{"id":8}],"listingVideos":null,"excluded":[3]}';
  const { cover, listing, listingVideos, excluded } = readMedia(JSON.parse(written));
  expect([cover, ...(listing ?? [])].map((medium) => medium?.id)).toEqual([7, 7, 8]);
  expect([listingVideos, excluded]).toEqual([null, [3]]);
});
