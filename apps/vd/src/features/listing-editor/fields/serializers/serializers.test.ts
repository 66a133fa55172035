import { Config } from '@core/env';
import type { ListingDocument } from '../../document/ListingDocument';
import { createSerializer } from './createSerializer';

const serializerOf = (name: string, field?: string) => {
  const serializer = createSerializer({ name, field });
  if (!serializer) throw new Error(`There is no serializer "${name}".`);
  return serializer;
};

const noon = '2027-03-04T12:00:00';
const seconds = (date: string) => new Date(date).getTime() / 1000;

beforeEach(() => jest.useFakeTimers({ now: new Date(noon) }));
afterEach(() => jest.useRealTimers());

test.each<[name: string, field: string | undefined, stored: ListingDocument, value: unknown]>([
  ['field', '$.price.value', {}, undefined],
  ['price', '$.price', { price: { value: 5 } }, 5],
  ['priceType', '$.price.type', { price: { type: {} } }, ''],
  ['priceType', '$.price.type', { price: { type: { code: 'NEG' } } }, 'NEG'],
  ['zeroOrMore', '$.sizes.bedrooms.value', { sizes: { bedrooms: { value: 0 } } }, '0'],
  ['numeric', '$.sizes.bedrooms.value', { sizes: { bedrooms: { value: 0 } } }, undefined],
  ['listingType', '$.typeCode', { typeCode: 'SALE', sizes: { bedrooms: { value: -1 } } }, 'ROOM'],
  ['thaiListingType', '$.typeCode', { typeCode: 'SALE', subTypeCode: 'OPT' }, 'OPT'],
  ['bumiLot', '$.isBumiLot', { isBumiLot: null }, 'NONE'],
  ['bumiLot', '$.isBumiLot', { isBumiLot: false }, 'NON_BUMI_LOT'],
  ['highCeiling', '$.isHigh', { isHigh: false }, 'NO'],
  ['highCeiling', '$.isHigh', {}, ''],
  ['unspecified', '$.facing', {}, 'NA'],
  ['unitFeatures', '$.features', { features: [{ code: 'BAL' }] }, ['BAL']],
  ['floorNumber', undefined, { location: { unit: '03-45-B' } }, '03'],
  ['unitNumber', undefined, { location: { unit: '03-45-B' } }, '45-B'],
  ['unitNumber', undefined, { location: { unit: '03' } }, undefined],
  [
    'floorArea',
    '$.sizes.floorArea',
    { sizes: { floorArea: [{ value: '1,184.5', unit: 'sqft' }] } },
    { value: '1184', unit: 'sqft' },
  ],
  ['headline', '$.headline', { localizedHeadline: 'Near the sea' }, 'Near the sea'],
  ['localizedText', 'title', { localizedTitle: 'บ้าน' }, 'บ้าน'],
  [
    'thaiLandArea',
    '$.sizes.landArea',
    { sizes: { landArea: [{ value: 210, unit: 'sqm' }] } },
    '52.5',
  ],
  ['date', '$.from', { from: { unix: seconds('2027-03-09T00:00:00') } }, '09/03/2027'],
  ['date', '$.from', { from: { unix: seconds('2027-03-01T00:00:00') } }, undefined],
  [
    'date',
    '$.from',
    { from: { unix: seconds('2027-03-08T16:00:00'), date: '2027-03-09T00:00:00' } },
    '09/03/2027',
  ],
  ['availability', undefined, { dates: { available: { unix: 1, date: '2027-05-01' } } }, '1'],
])('%s at %s reads %j as %j', (name, field, stored, value) => {
  expect(serializerOf(name, field).deserialize(stored)).toEqual(value);
});

test.each<
  [name: string, field: string | undefined, value: unknown, from: ListingDocument, to: object]
>([
  ['price', '$.price.value', '1,234', {}, { price: { value: 1234 } }],
  ['price', '$.price.value', 'none', {}, { price: { value: null } }],
  [
    'priceType',
    '$.price.type',
    'POA',
    { price: { value: 9 } },
    { price: { type: { code: 'POA' } } },
  ],
  [
    'listingType',
    '$.typeCode',
    'RENT',
    { typeCode: 'ROOM', price: { value: 9 }, sizes: { bedrooms: { value: -1 } } },
    { typeCode: 'RENT', price: {}, sizes: { bedrooms: { value: 0 } } },
  ],
  [
    'listingType',
    '$.typeCode',
    'ROOM',
    {},
    { typeCode: 'ROOM', sizes: { bedrooms: { value: -1 } } },
  ],
  ['thaiListingType', '$.typeCode', 'OPT', {}, { typeCode: 'SALE', subTypeCode: 'OPT' }],
  ['thaiListingType', '$.typeCode', 'RENT', {}, { typeCode: 'RENT', subTypeCode: null }],
  [
    'highCeiling',
    '$.isHigh',
    'NO',
    { propertyUnit: { ceilingHeight: 7 } },
    { isHigh: false, propertyUnit: { ceilingHeight: null } },
  ],
  ['bumiLot', '$.isBumiLot', 'NON_BUMI_LOT', {}, { isBumiLot: false }],
  ['bumiLot', '$.isBumiLot', 'NONE', {}, { isBumiLot: null }],
  ['unspecified', '$.titleType', 'NA', {}, { titleType: null }],
  ['unspecified', '$.facing', 'NA', {}, { facing: '' }],
  [
    'unitFeatures',
    '$.propertyUnit.features',
    ['NA', 'BAL'],
    {},
    { propertyUnit: { features: [{ code: 'BAL' }] } },
  ],
  [
    'unitType',
    '$.unitType',
    'INT',
    { property: { typeCode: 'RLAND' } },
    { property: { typeCode: 'RLAND' }, unitType: null },
  ],
  [
    'floorNumber',
    undefined,
    '12',
    { location: { unit: '03-45-B' } },
    { location: { unit: '12-45-B' }, propertyUnit: { floorPosition: '12' } },
  ],
  ['unitNumber', undefined, '9', {}, { location: { unit: '-9' } }],
  [
    'thaiLandArea',
    '$.sizes.landArea',
    '52.5',
    {},
    { sizes: { landArea: [{ value: 210, unit: 'sqm' }] } },
  ],
  [
    'number',
    '$.property.floors',
    '5',
    { propertyUnit: { floorPosition: 12 } },
    { propertyUnit: {}, property: { floors: '5' } },
  ],
  [
    'number',
    '$.property.floors',
    '20',
    { propertyUnit: { floorPosition: 12 } },
    { propertyUnit: { floorPosition: 12 }, property: { floors: '20' } },
  ],
  [
    'dimensions',
    '$.sizes.floorY',
    '5',
    { sizes: { floorX: [{ value: '4', unit: 'm' }] } },
    {
      sizes: {
        floorX: [{ value: '4', unit: 'm' }],
        floorY: [{ value: '5', unit: 'm' }],
        floorArea: [{ value: 20, unit: 'sqm' }],
      },
    },
  ],
  [
    'headline',
    '$.headline',
    ' bright  and quiet. near the sea !',
    {},
    {
      headline: 'Bright and quiet. Near the sea!',
      localizedHeadline: 'Bright and quiet. Near the sea!',
    },
  ],
  [
    'description',
    'description',
    'Quiet.',
    {},
    { description: 'Quiet.', localizedDescription: 'Quiet.', descriptions: { id: 'Quiet.' } },
  ],
  ['date', '$.from', 'soon', {}, { from: null }],
  [
    'date',
    '$.from',
    '09/03/2027',
    {},
    { from: { unix: seconds('2027-03-09T00:00:00'), date: '2027-03-09T00:00:00' } },
  ],
  [
    'availability',
    undefined,
    '1',
    {},
    {
      dates: {
        available: { unix: seconds('2027-03-05T12:00:00'), date: '2027-03-05T12:00:00' },
      },
    },
  ],
])('%s at %s writes %j', (name, field, value, from, to) => {
  serializerOf(name, field).serialize(from, value);

  expect(from).toEqual(to);
});

test('a listing that says nothing takes over the default, and is available from today', () => {
  const listing: ListingDocument = {};
  const value = serializerOf('field', '$.propertyUnit.furnishing').deserialize(listing, 'PART');
  const availability = serializerOf('availability').deserialize(listing);

  expect([value, availability]).toEqual(['PART', '0']);
  expect(listing).toEqual({
    propertyUnit: { furnishing: 'PART' },
    dates: { available: { unix: seconds('2027-03-04T00:00:00') }, timezone: 'Asia/Singapore' },
  });
});

test('an address of the project takes the place of the one before; an unknown one changes nothing', () => {
  const listing: ListingDocument = { location: { unit: '12-3', postalCode: '100000' } };
  const addresses = [
    {
      postal_code: '449281',
      external_id: '77',
      street_no: '23',
      street_name: 'Marine Parade Road',
    },
  ];
  const serializer = serializerOf('existingPostalCode', '$.location.postalCode');
  serializer.serialize(listing, '000000', addresses);
  expect(listing.location).toEqual({ unit: '12-3', postalCode: '100000' });

  serializer.serialize(listing, '449281', addresses);
  expect(listing.location).toEqual({
    id: 77,
    unit: '12-3',
    postalCode: '449281',
    streetNumber: '23',
    streetName1: 'Marine Parade Road',
    fullAddress: '23 Marine Parade Road, 23',
  });
});

test('a property of another kind keeps its place, its media and its agent alone', () => {
  const listing: ListingDocument = {
    id: 5,
    statusCode: 'DRAFT',
    agent: { id: 1, name: 'Mei' },
    property: { id: null, typeGroup: 'N', typeCode: 'CONDO' },
    price: { value: 9 },
    headline: 'Bright',
  };
  serializerOf('propertyTypeGroup', '$.property.typeGroup').serialize(listing, 'L', [], [], true);

  expect(listing).toEqual({
    id: 5,
    statusCode: 'DRAFT',
    agent: { id: 1, name: 'Mei' },
    property: { id: null, typeGroup: 'L' },
    location: { maskLocation: true },
  });
});

test('a listing without bedrooms is a room, and in Thailand a down payment', () => {
  const listing = { typeCode: 'SALE', sizes: { bedrooms: { value: -1 } } };
  jest.replaceProperty(Config, 'COUNTRY', 'th');
  expect(serializerOf('listingType', '$.typeCode').deserialize(listing)).toBe('OPT');
  jest.restoreAllMocks();
});
