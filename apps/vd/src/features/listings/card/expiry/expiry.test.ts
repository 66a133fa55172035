import { Config } from '@core/env';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getExpiryEntries, getExpiryMessageId } from './AdProductExpiry';
import { convertRepostUnitTime, textShouldBeHighlighted } from './convertRepostUnitTime';

const now = Date.parse('2026-05-04T10:00:00');
const hour = 3600;
const day = 24 * hour;
const ago = (seconds: number) => now / 1000 - seconds;
const formatMessage = ({ id }: { id: string }, { time = '' } = {}) => `${id} ${time}`.trim();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  [-day, 'common.now'],
  [0, 'common.now'],
  [59, 'seconds_ago 59'],
  [60, 'minute_ago 1'],
  [day - 1, 'hours_ago 23'],
  [day, 'day_ago 1'],
  [30 * day, 'month_ago 1'],
  [364 * day, 'months_ago 12'],
  [365 * day, 'year_ago 1'],
  [800 * day, 'years_ago 2'],
])('%i seconds ago reads "%s"', (seconds, text) => {
  expect(convertRepostUnitTime(ago(seconds), formatMessage)).toBe(text);
});

test('a week makes a repost old', () => {
  expect([7 * day - hour, 7 * day].map((age) => textShouldBeHighlighted(ago(age)))).toEqual([
    false,
    true,
  ]);
});

const ended = (productType: string, isActive = false) => ({
  productType,
  isActive,
  endDate: '2026-05-01T09:00:00',
});
const listing = {
  id: 7,
  latestProducts: [
    ended('lumeno'),
    ended('boost-v2'),
    ended('zippon'),
    ended('zippon-pro'),
    ended('ranked-lumeno', true),
  ],
  dates: { lastPosted: { unix: ago(day) } },
} as ManagedListing;

test.each([
  ['sg', ['zippon-pro', 'boost-v2', 'lumeno']],
  ['my', ['zippon-pro', 'repost', 'boost-v2', 'lumeno']],
  ['th', ['zippon-pro', 'repost', 'boost-v2', 'lumeno']],
] as const)('in %s a card lists what has ended: %j', (country, types) => {
  jest.replaceProperty(Config, 'COUNTRY', country);

  expect(getExpiryEntries(listing).map(({ productType }) => productType)).toEqual(types);
  expect(getExpiryEntries({ id: 7 })).toEqual([]);
});

test.each([
  ['th', 2, 'ad_product.last-paid-repost'],
  ['th', 0, 'ad_product.last-repost'],
  ['my', 2, 'ad_product.last-repost'],
] as const)('in %s a repost for %i credits is told by %s', (country, repost, id) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  const priced: ManagedListing = {
    id: 7,
    charges: { repost },
    products: [{ productType: 'repost' }],
  };

  expect(getExpiryMessageId(priced, { productType: 'repost' })).toBe(id);
});
