import { Config } from '@core/env';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getDiscountProducts, getProductDiscountUntil } from '@vd/domain/listing/products/prices';
import {
  getIsInsufficientCredits,
  getIsProductAuto,
  getIsProductDisabled,
  isProductNeedsAttention,
} from '@vd/domain/listing/products/productStates';
import { getPriceChanges, getStripOrder } from '../ExpandedCard';
import { getDescription } from './ProductChip';

const now = Date.parse('2026-05-04T10:00:00');
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString();
const all = ['repost', 'auto-repost', 'lumeno', 'boost-v2', 'zippon', 'zippon-pro'] as const;
const running = (...active: string[]): Pick<ManagedListing, 'id' | 'products'> => ({
  id: 7,
  products: all.map((productType) => ({ productType, isActive: active.includes(productType) })),
});
const typesOf = (products: AdProduct[]) => products.map(({ productType }) => productType).join(' ');

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [{ endDate: inHours(3.4 * 24) }, true],
  [{ endDate: inHours(3.5 * 24) }, false],
  [{ endDate: inHours(-12) }, true],
  [{ endDate: inHours(-13) }, false],
  [{ endDate: inHours(24), isAuto: true }, false],
  [{ endDate: inHours(24), productType: 'auto-repost' }, false],
  [{}, false],
] as const)('a product with %j needs attention: %s', (state, isNeeded) => {
  expect(isProductNeedsAttention({ productType: 'boost-v2', ...state })).toBe(isNeeded);
});

test.each([
  ['on offer', { productType: 'boost-v2' }, true],
  ['running to its end', { productType: 'boost-v2', isActive: true }, false],
  ['renewing itself', { productType: 'boost-v2', isActive: true, isAuto: true }, true],
  ['paying for each repost', { productType: 'auto-repost', isActive: true }, true],
] as const)('a product %s lacks credits: %s', (_, product, isInsufficient) => {
  expect(getIsInsufficientCredits(product, 2, 3)).toBe(isInsufficient);
  expect(getIsInsufficientCredits(product, 3, 3)).toBe(false);
});

test('a listing is not reposted twice within minutes, and Lumeno is not booked any more', () => {
  const postedAgo = (seconds: number): ManagedListing => ({
    id: 7,
    dates: { lastPosted: { unix: now / 1000 - seconds } },
  });
  const repost = { productType: 'repost' } as const;
  expect(getIsProductDisabled(repost, postedAgo(239), {})).toBe(true);
  expect(getIsProductDisabled(repost, postedAgo(240), {})).toBe(false);

  const sunset = { 'adproduct-lumeno-sunset': true };
  const lumeno = { productType: 'lumeno', isAuto: true } as const;
  expect(getIsProductDisabled(lumeno, { id: 7 }, sunset)).toBe(true);
  expect(getIsProductDisabled({ ...lumeno, isActive: true }, { id: 7 }, sunset)).toBe(false);
  expect(getIsProductAuto({ ...lumeno, isActive: true }, { id: 7 }, sunset)).toBe(false);
  expect(getIsProductAuto(lumeno, { id: 7, isCommercial: true }, sunset)).toBe(true);
});

test.each([
  ['', '', ''],
  ['zippon', 'lumeno boost-v2', 'adproduct.zippon_active'],
  ['zippon-pro', 'lumeno boost-v2 zippon', 'adproduct.zippon-pro_active'],
])('while %s runs, "%s" are described as paused', (active, types, key) => {
  const listing = running(active);
  const described = listing.products?.filter((product) => getDescription(listing, product)) ?? [];

  expect(typesOf(described)).toBe(types);
  expect(described.every((product) => getDescription(listing, product) === key)).toBe(true);
});

test('the newest product moves up to the second place', () => {
  const strip = (amount: number) =>
    typesOf(getStripOrder(running().products?.slice(0, amount) ?? []));

  expect(strip(6)).toBe('repost zippon-pro auto-repost lumeno boost-v2 zippon');
  expect([strip(0), strip(1), strip(2)]).toEqual(['', 'repost', 'repost auto-repost']);
});

const charges = {
  repost: 3,
  repost_original: 3,
  'boost-v2': 6,
  'boost-v2_original': 8,
  zippon: 18,
  zippon_original: 20,
};

test.each([
  ['', 'boost-v2 -25 zippon -10'],
  ['boost-v2', 'zippon -10'],
  ['zippon', ''],
])('while "%s" runs, the discounts are: %s', (active, expected) => {
  const discounts = getDiscountProducts(charges, running(active).products).map(
    ({ productType, discount }) => `${productType} -${discount}`,
  );
  expect(discounts.join(' ')).toBe(expected);
});

test('a discount lasts until the end of its day', () => {
  const boost = { productType: 'boost-v2' } as const;
  const until = (end: string) => getProductDiscountUntil({ 'boost-v2': end }, boost);

  expect([until('2026-05-04'), until('2026-05-03'), until('')]).toEqual([50_399, 0, 0]);
});

test.each([
  ['', 'repost up lumeno down zippon up'],
  ['repost', 'lumeno down zippon up'],
  ['zippon', 'repost up'],
])('while "%s" runs, the price changes are: %s', (active, expected) => {
  jest.replaceProperty(Config, 'COUNTRY', 'sg');
  const pricingInfo = {
    repost: { level: 'high' },
    lumeno: { level: 'very-low' },
    zippon: { level: 'very-high' },
    'boost-v2': {},
  } as const;
  const changes = getPriceChanges({ ...running(active), pricingInfo }).map(
    ({ product, isPriceUp }) => `${product.productType} ${isPriceUp ? 'up' : 'down'}`,
  );
  expect(changes.join(' ')).toBe(expected);
});
