import { getBadge, getPrice, getPriceChange, type ProductState } from './getProductState';

const zipponPro = { productType: 'zippon-pro' } as const;
const boost = { productType: 'boost-v2' } as const;
const slots = { 'zippon-pro': 2 };

test.each<[string, ProductState, string | undefined]>([
  ['a new one', { product: zipponPro, productSlotCount: slots, isNew: true }, 'new'],
  ['Zippon Pro with slots', { product: zipponPro, productSlotCount: slots }, 'slots'],
  [
    'Zippon Pro that renews itself',
    { product: { ...zipponPro, isActive: true }, productSlotCount: slots, isAuto: true },
    'slots',
  ],
  [
    'Zippon Pro booked by hand',
    { product: { ...zipponPro, isActive: true }, productSlotCount: slots },
    undefined,
  ],
  [
    'Zippon Pro out of reach',
    { product: zipponPro, productSlotCount: slots, isLocked: true },
    undefined,
  ],
  ['Zippon Pro without a count', { product: zipponPro, isRecommended: true }, 'recommended'],
  ['one that renews itself', { product: boost, isAuto: true }, 'auto'],
  ['a disabled one', { product: boost, isAuto: true, isDisabled: true }, undefined],
])('%s is marked %3$s', (_, state, badge) => {
  expect(getBadge(state)).toBe(badge);
});

const charges = { 'boost-v2': 6, 'boost-v2_original': 10 };

test.each<[string, ProductState, object]>([
  ['its price', { product: boost, charges: { 'boost-v2': 6 } }, { price: 6 }],
  ['both prices of a discount', { product: boost, charges }, { price: 6, priceBefore: 10 }],
  [
    'one price after the discount',
    { product: boost, charges, discountEndDates: { 'boost-v2': '2020-01-01' } },
    { price: 6 },
  ],
  [
    'what was paid',
    { product: { ...boost, isActive: true, creditsCharged: 8 }, charges },
    { price: 8 },
  ],
  [
    'what the next repost costs',
    {
      product: { productType: 'auto-repost', isActive: true, creditsCharged: 0 },
      charges: { repost: 3 },
    },
    { price: 3 },
  ],
])('a product shows %s', (_, state, price) => {
  expect(getPrice(state)).toEqual(price);
});

test('an enabled product shows where its price has gone', () => {
  const priceInfo = { 'boost-v2': { level: 'very-low' } } as const;

  expect(getPriceChange({ product: boost, priceInfo })).toBe('down');
  expect(getPriceChange({ product: boost, priceInfo, isDisabled: true })).toBeUndefined();
  expect(getPriceChange({ product: boost, priceInfo: null })).toBeUndefined();
});
