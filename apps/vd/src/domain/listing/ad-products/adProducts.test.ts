import type { ManagedListing } from '../ManagedListing';
import type { AdProduct } from './AdProduct';
import {
  getIsCommercialLumenoSunsetBookingDisabled,
  getIsCommercialLumenoSunsetWarningAvailable,
  getIsLumenoFilterHidden,
  getIsLumenoProductHidden,
  getIsLumenoSunsentWarningAvailable,
  getIsLumenoSunsetAutoButtonToggleDisabled,
  getLumenoSunsetPhase,
} from './lumenoSunset';
import { makeAdProducts } from './makeAdProducts';
import { mapAutoRepostToProduct } from './mapAutoRepostToProduct';

const flags = { 'zippon-pro-sg': true };
const listing: ManagedListing = {
  id: 1,
  charges: { zippon: 5, 'zippon-pro': 0 },
  productSlotCount: { 'zippon-pro': 3 },
  property: { id: 9, typeGroup: 'N' },
};
const running = (...types: AdProduct['productType'][]) =>
  types.map((productType): AdProduct => ({ productType, isActive: true }));

/** "zippon on" runs, "zippon off" is disabled, "zippon" is on offer. */
const productsOf = (changes: Partial<ManagedListing>, switches: object = flags) =>
  makeAdProducts({ ...listing, ...changes }, { ...switches })
    .map(
      ({ productType, isActive, isDisabled }) =>
        productType + (isActive ? ' on' : '') + (isDisabled ? ' off' : ''),
    )
    .join(', ');

test.each<[string, Partial<ManagedListing>, object, string]>([
  ['offers all', {}, flags, 'repost, auto-repost, lumeno, boost-v2, zippon, zippon-pro'],
  [
    'offers less without prices',
    { charges: undefined },
    flags,
    'repost, auto-repost, lumeno, boost-v2',
  ],
  [
    'keeps what runs',
    { products: running('repost', 'boost-v2') },
    {},
    'repost on, auto-repost, lumeno, boost-v2 on, zippon',
  ],
  [
    'knows both kinds of Lumeno',
    { products: running('ranked-lumeno') },
    {},
    'repost, auto-repost, ranked-lumeno on, boost-v2, zippon',
  ],
  [
    'sells Lumeno at its own price where the other kind has ended',
    { products: [{ productType: 'ranked-lumeno', isActive: false }] },
    {},
    'repost, auto-repost, lumeno, boost-v2, zippon',
  ],
  [
    'lets Zippon stand in for Lumeno and boost',
    { products: running('zippon', 'boost-v2', 'lumeno') },
    {},
    'repost, auto-repost, lumeno off, boost-v2 off, zippon on',
  ],
  [
    'lets Zippon Pro stand in for all three',
    { products: running('zippon', 'zippon-pro', 'boost-v2') },
    flags,
    'repost, auto-repost, lumeno off, boost-v2 off, zippon off, zippon-pro on',
  ],
  [
    'gives commercial listings no Zippon',
    { isCommercial: true },
    {},
    'repost, auto-repost, lumeno, boost-v2',
  ],
  [
    'gives them Zippon by a switch',
    { isCommercial: true },
    { 'enable-zippon-for-commercial': true },
    'repost, auto-repost, lumeno, boost-v2, zippon',
  ],
  [
    'gives a new condo no Zippon Pro',
    { property: { id: null, typeGroup: 'N' } },
    flags,
    'repost, auto-repost, lumeno, boost-v2, zippon',
  ],
  [
    'unless it already runs',
    { property: { id: null, typeGroup: 'N' }, products: running('zippon-pro') },
    flags,
    'repost, auto-repost, lumeno off, boost-v2 off, zippon off, zippon-pro on',
  ],
  [
    'hides a withdrawn Lumeno',
    {},
    { 'adproduct-lumeno-hidden': 1 },
    'repost, auto-repost, boost-v2, zippon',
  ],
])('a card %s', (_, changes, switches, products) => {
  expect(productsOf(changes, switches)).toBe(products);
});

test('Zippon Pro tells its slots, and the listing stays as it was', () => {
  const before = structuredClone(listing);

  expect(makeAdProducts(listing, flags).at(-1)).toMatchObject({ slotsLeft: 3 });
  expect(listing).toEqual(before);
});

test.each([
  ['PAUSED', false, true],
  ['SCHEDULED', true, false],
] as const)('a %s schedule is active: %s, paused: %s', (statusCode, isActive, isPaused) => {
  const schedule = { id: 4, statusCode, creditsUsed: 2, pauseInfo: { text: 'No credits' } };

  expect(mapAutoRepostToProduct({ isAvailable: true }, schedule)).toMatchObject({
    autoRepostId: 4,
    isActive,
    isPaused,
    creditsCharged: 2,
    pausedText: 'No credits',
  });
  expect(mapAutoRepostToProduct({ isAvailable: false }, schedule)).toBeNull();
});

test.each([
  [{}, 0, false, [false, false]],
  [
    { 'adproduct-lumeno-hidden': true, 'adproduct-lumeno-sunset-warning': true },
    3,
    true,
    [true, false],
  ],
  [{ 'adproduct-lumeno-sunset-button': true }, 0, true, [true, true]],
  [{ 'commercial-adproduct-lumeno-hidden': true }, 0, false, [false, true]],
])('with %j Lumeno is in phase %i', (switches, phase, isFilterHidden, isHidden) => {
  expect(getLumenoSunsetPhase(switches)).toBe(phase);
  expect(getIsLumenoFilterHidden(switches)).toBe(isFilterHidden);
  expect(
    [false, true].map((isCommercial) => getIsLumenoProductHidden(switches, { isCommercial })),
  ).toEqual(isHidden);
});

test.each([
  ['adproduct-lumeno-sunset-warning', [true, false], [false, false]],
  ['adproduct-lumeno-sunset', [true, true], [false, false]],
  ['adproduct-lumeno-hidden', [true, false], [false, false]],
  ['adproduct-lumeno-sunset-alert', [false, false], [true, false]],
  ['adproduct-lumeno-sunset-booking', [false, false], [true, true]],
  ['adproduct-lumeno-sunset-button', [false, false], [true, true]],
])(
  'with %s, agents are warned of the end of Lumeno and kept from it',
  (flag, usual, commercial) => {
    const rulesFor = (isCommercial: boolean, product: AdProduct) => {
      const about = [{ [flag]: true }, { isCommercial }, product] as const;
      return [
        getIsLumenoSunsentWarningAvailable(...about),
        getIsLumenoSunsetAutoButtonToggleDisabled(...about),
        getIsCommercialLumenoSunsetWarningAvailable(...about),
        getIsCommercialLumenoSunsetBookingDisabled(...about),
      ];
    };
    const lumeno = { productType: 'lumeno' } as const;

    expect(rulesFor(false, lumeno)).toEqual([...usual, false, false]);
    expect(rulesFor(true, lumeno)).toEqual([false, false, ...commercial]);
    expect(rulesFor(false, { productType: 'ranked-lumeno' })).not.toContain(true);
  },
);
