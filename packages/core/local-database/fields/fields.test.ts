import type { BuildProfileId } from '@core/env';
import { FieldName, getFieldsConfig, getPreviewUrl } from '..';

type Draft = { readonly [Field in FieldName]?: string | boolean };

const markets: BuildProfileId[] = ['sg', 'my', 'th', 'orl'];
const rulesOf = (market: BuildProfileId, field: string) =>
  getFieldsConfig(market).find(({ id }) => id === field);

/** Whether a field applies to a draft that holds plain values. */
function applies(market: BuildProfileId, draft: Draft, field: string): boolean {
  const rules = rulesOf(market, field);
  const holds = ([other, values]: [string, readonly unknown[]]) => {
    const value = draft[other as FieldName];
    return value !== undefined && applies(market, draft, other) && values.includes(value);
  };
  return (
    rules !== undefined &&
    Object.entries(rules.dependencyMap ?? {}).every(holds) &&
    !Object.entries(rules.excludedFromMap ?? {}).some(holds)
  );
}

test.each(markets)(
  '%s: every rule leads to a field of the market, and none in a circle',
  (market) => {
    const follow = (field: string, path: string[] = []) => {
      expect(path).not.toContain(field);
      const rules = rulesOf(market, field);
      expect([field, rules]).toEqual([field, expect.anything()]);
      const maps = { ...rules?.dependencyMap, ...rules?.excludedFromMap, ...rules?.readOnlyMap };
      for (const other of Object.keys(maps)) follow(other, [...path, field]);
    };

    const fields = getFieldsConfig(market).map(({ id }) => id);
    expect(new Set(fields).size).toBe(fields.length);
    for (const field of fields) follow(field);
  },
);

test('every field but the region and the area is asked for somewhere', () => {
  const asked = new Set(markets.flatMap((market) => getFieldsConfig(market).map(({ id }) => id)));
  expect(Object.values(FieldName).filter((field) => !asked.has(field))).toEqual(['region', 'area']);
});

const hdbSale = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE', propertySubType: 'HDB' };
const flat = { projectCategoryTypeCode: 'R', listingTypeCode: 'RENT', propertySubType: 'CONDO' };
const room = { ...flat, unitDetailsRentalType: 'ROOM' };
const factory = { projectCategoryTypeCode: 'C', listingTypeCode: 'SALE', propertySubType: 'FAC' };
const land = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE', propertySubType: 'BLAND' };
const auction = { ...land, auctionDateToggled: true };

test.each<[string, BuildProfileId, Draft, shown: string, hidden: string]>([
  [
    'a public flat for sale is placed by its estate, and its seller answers for the quotas',
    ...(['sg', hdbSale] as const),
    'hdbEstate district unitDetailsHdbTypeCode unitDetailsSellerResidency unitDetailsQuotaEthnic',
    'state city unitDetailsQuotaSpr unitDetailsRentalType leaseCode unitDetailsLandSizeValue',
  ],
  [
    'a permanent resident answers for one quota more',
    ...(['sg', { ...hdbSale, unitDetailsSellerResidency: 'SPR' }] as const),
    'unitDetailsQuotaSpr',
    '',
  ],
  [
    'a project from the database knows where it is',
    ...(['sg', { ...hdbSale, projectIsVerified: true }] as const),
    'projectLocationId postalCode',
    'hdbEstate district',
  ],
  [
    'a room is let with the rules of the house, not with the size of the flat',
    ...(['sg', room] as const),
    'unitDetailsRoomType unitDetailsRoomSizeValue unitDetailsMaxTenants unitDetailsBathrooms',
    'unitDetailsBedrooms unitDetailsFloorSizeValue unitDetailsLandSizeValue pricePerSqft',
  ],
  [
    'a whole flat is let with its size',
    ...(['my', { ...flat, unitDetailsRentalType: 'UNIT' }] as const),
    'unitDetailsBedrooms unitDetailsFloorSizeValue leaseCode unitDetailsTenantEligibility',
    'unitDetailsRoomType unitDetailsMaxTenants unitDetailsLandSizeValue auctionDateToggled',
  ],
  [
    'a sale has no rooms to let, whatever was chosen before',
    ...(['th', { ...room, listingTypeCode: 'SALE' }] as const),
    'unitDetailsBedrooms unitDetailsFloorSizeValue',
    'unitDetailsRentalType unitDetailsRoomType unitDetailsMaxTenants',
  ],
  [
    'an industrial building is described as one',
    ...(['sg', factory] as const),
    'unitDetailsRamp unitDetailsPropertyUse unitDetailsLiftCargo unitDetailsCondition',
    'unitDetailsBedrooms unitDetailsFurnishing unitDetailsRentalType',
  ],
  [
    'land has a title and a size, but no rooms',
    ...(['my', land] as const),
    'landTitleType unitDetailsLandSizeValue unitDetailsLandSizeUom datesAvailable',
    'unitDetailsBedrooms unitDetailsBathrooms unitDetailsFloorSizeValue propertyUnitType',
  ],
  [
    'commercial land has a size, too, and nothing else to describe',
    ...(['sg', { ...factory, propertyType: 'G', propertySubType: 'CLAND' }] as const),
    'unitDetailsLandSizeValue unitDetailsLandWidthValue',
    'unitDetailsFloorSizeValue unitDetailsCondition unitDetailsLiftCargo',
  ],
  [
    'an auction has a date in place of the availability',
    ...(['orl', auction] as const),
    'datesAuction',
    'datesAvailable',
  ],
  [
    'an auction counts for a sale only',
    ...(['my', { ...auction, listingTypeCode: 'RENT' }] as const),
    'datesAvailable',
    'datesAuction',
  ],
  [
    'a township that is in no list is typed',
    ...(['my', { ...land, township: 'other' }] as const),
    'township townshipText',
    '',
  ],
  [
    'Thailand asks for no licence of the lister, and texts come in two languages',
    ...(['th', factory] as const),
    'secondaryHeadlineText listerName listerMobile listerEmail listerLineId listerPhone unitDetailsLandSizeValue',
    'listerLicense township auctionDateToggled',
  ],
])('%s', (_, market, draft, shown, hidden) => {
  const visible = (fields: string) =>
    fields.split(' ').filter((field) => field && applies(market, draft, field));
  expect(visible(shown).join(' ')).toBe(shown);
  expect(visible(hidden)).toEqual([]);
});

test('what no step asks for can still be edited where it has a place of its own', () => {
  expect(rulesOf('my', FieldName.SecondaryHeadlineText)).toBeDefined();
  expect(rulesOf('th', FieldName.ListerName)).toBeDefined();
  expect(rulesOf('sg', FieldName.SecondaryHeadlineText)).toBeUndefined();
});

test('an unknown build gets the fields of Malaysia, and previews in Singapore', () => {
  const other = 'xx' as BuildProfileId;
  expect(getFieldsConfig(other)).toBe(getFieldsConfig('my'));
  expect(getPreviewUrl(other, 'orl')).toBe(getPreviewUrl('sg'));
});

test('a preview lies on the web site of the portal', () => {
  const [sg, my, th, orl] = [
    getPreviewUrl('sg'),
    getPreviewUrl('my'),
    getPreviewUrl('th'),
    getPreviewUrl('orl', 'orl'),
  ];
  expect(new Set([sg, my, th, orl]).size).toBe(4);
  for (const path of [sg, my, th, orl]) expect(path).toMatch(/^\/.*{{listingId}}/);

  expect([getPreviewUrl('sg', 'orl'), getPreviewUrl('th', 'orl')]).toEqual([sg, th]);
  expect([getPreviewUrl('my', 'orl'), getPreviewUrl('orl', 'vd'), getPreviewUrl('orl')]).toEqual([
    ...[orl, my, my],
  ]);
});
