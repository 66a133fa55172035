import { Config } from '@core/env';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getPropertyId, getPropertyTextByType } from '@vd/domain/placements/listingPlace';
import { RankApexaAgentType } from '@vd/domain/placements/placementKeys';
import { ACTIONS, type RankAction } from './ACTIONS';
import { getCreditProduct, getExpectedCredit } from './actionCredits';
import { getRankConditions } from './getRankConditions';

const { Condo, Hdb, Others } = RankApexaAgentType;
const in_ = (country: 'sg' | 'my' | 'th') => jest.replaceProperty(Config, 'COUNTRY', country);

const zippon = { productType: 'zippon', isActive: false } as const;
const charges = { zippon: 20, repost: 3 };
const pricingInfo = { zippon: { topupCharges: 4 } };

test.each<[string, RankAction, Partial<ManagedListing>, number, string | undefined]>([
  ['its price', ACTIONS.ZIPPON, { products: [zippon], charges }, 20, 'Zippon'],
  ['the top-up', ACTIONS.ZIPPON, { products: [zippon], charges, pricingInfo }, 4, 'Zippon'],
  [
    'the discounted price, whatever the top-up',
    ACTIONS.ZIPPON,
    {
      products: [zippon],
      charges: { ...charges, zippon_discount: 15, zippon_original: 20 },
      pricingInfo,
    },
    15,
    'Zippon',
  ],
  [
    'nothing while it runs',
    ACTIONS.ZIPPON,
    { products: [{ ...zippon, isActive: true }], charges },
    0,
    'Zippon',
  ],
  [
    'a repost beside what runs',
    ACTIONS.REPOST,
    {
      products: [
        { productType: 'repost' },
        { productType: 'boost-v2', isActive: true },
        { ...zippon, isActive: true },
      ],
      charges,
    },
    3,
    'Zippon-Repost',
  ],
  ['nothing that ad credits pay', ACTIONS.MRT_AX, { products: [zippon], charges }, 0, undefined],
])('an action costs %s', (_, action, listing, credit, product) => {
  const item = { id: 1, ...listing };
  expect(getExpectedCredit({ item, action })).toBe(credit);
  expect(getCreditProduct({ item, action })).toBe(product);
});

const station = { pointOfInterest: { mrt: [{ objectId: 'EW1' }] } };
const taken = { noOfAvailableSlots: 0, isCreditInsufficient: false, hasAlreadyBooked: false };
const free = { ...taken, noOfAvailableSlots: 2 };

test.each<
  [
    'sg' | 'my' | 'th',
    Partial<Parameters<typeof getRankConditions>[0]>,
    (keyof ReturnType<typeof getRankConditions>)[],
  ]
>([
  ['sg', { item: { qualityScore: 95 } }, ['zipponCondition']],
  ['sg', { item: { qualityScore: 94 } }, ['repostCondition']],
  ['sg', { item: {}, isCreditInsufficient: true }, ['repostCondition']],
  ['my', { adProductData: { isActive: true } }, ['repostCondition']],
  ['th', { item: { qualityScore: 95 } }, []],
  ['th', { item: { qualityScore: 96 } }, ['isZipponTh']],
  ['th', { item: { qualityScore: 99 }, adProductData: undefined }, []],
  ['th', { item: { qualityScore: 94 } }, ['isRepostTh']],
  ['sg', { item: station, typeCode: Condo }, ['mrtCondition', 'zipponCondition']],
  ['sg', { item: station, typeCode: Condo, place: free }, ['zipponCondition']],
  [
    'sg',
    { item: station, typeCode: Condo, place: { ...taken, hasAlreadyBooked: true } },
    ['zipponCondition'],
  ],
  ['sg', { item: station, typeCode: Others }, ['zipponCondition']],
])('in %s, %j calls for %j', (country, facts, expected) => {
  in_(country);
  const conditions = getRankConditions({
    item: {},
    adProductData: zippon,
    isCreditInsufficient: false,
    typeCode: Others,
    place: taken,
    ...facts,
  });
  expect(Object.entries(conditions).flatMap(([name, holds]) => (holds ? name : []))).toEqual(
    expected,
  );
});

test('a listing is somewhere', () => {
  const listing = {
    property: { id: 7, name: 'The Sail', typeGroup: 'L', typeText: 'บ้านเดี่ยว' },
    location: { districtText: 'Marina (D01)', hdbEstateCode: 12, hdbEstateText: 'Bedok' },
    sizes: { bedrooms: { text: '3 bed' } },
  };
  const textOf = (type: RankApexaAgentType, isLanded = false) =>
    getPropertyTextByType(type, listing, isLanded);
  in_('sg');
  expect([textOf(Hdb), textOf(Condo), textOf(Others, true), textOf(Others)]).toEqual([
    'Bedok Estate',
    'The Sail',
    'Marina (D01)',
    '3 bed Marina (D01)',
  ]);
  expect(getPropertyTextByType(Hdb, {})).toBe('');
  in_('th');
  expect(textOf(Others)).toBe('บ้านเดี่ยว Marina (D01)');
  expect([Hdb, Condo, Others].map((type) => getPropertyId(type, listing))).toEqual(['12', '7', '']);
});
