import { UserHelper } from '@orl/domain/session/UserHelper';
import dayjs from 'dayjs';
import { BrazeUtils } from './BrazeUtils';
import { DateFormatter } from './DateFormatter';
import { EarlyUpgradeHelper } from './EarlyUpgradeHelper';
import { NumberFormatter } from './NumberFormatter';

/** At any hour of today. */
const inDays = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

test.each([
  [-1, true, true],
  [0, false, true],
  [21, false, true],
  [22, false, false],
])('a package that ends in %d days has ended: %s, ends soon: %s', (days, hasEnded, endsSoon) => {
  expect(EarlyUpgradeHelper.getIsPackageExpiryDateEnded(inDays(days))).toBe(hasEnded);
  expect(DateFormatter.isSubscriptionExpired(inDays(days))).toBe(hasEnded);
  expect(EarlyUpgradeHelper.getIsPackageExpiryInThreeWeeks(inDays(days))).toBe(endsSoon);
});

test('without a date nothing ends', () => {
  expect(DateFormatter.remainingDays(null)).toBeNaN();
  expect(EarlyUpgradeHelper.getIsPackageExpiryInThreeWeeks(undefined)).toBe(false);
});

test('the newest cards come first, without those of a package that is off', () => {
  const card = (created: number, extras: Record<string, string>) => ({
    created,
    viewed: false,
    extras,
  });
  const cards = [
    card(1, { type: 'general' }),
    card(2, { type: 'general', projectType: 'specialist' }),
    card(3, { type: 'other' }),
    card(4, { type: 'general', projectType: 'area' }),
  ];
  const created = (disableSpecialist: boolean) =>
    BrazeUtils.filterContentCards({ cards, types: ['general'], disableSpecialist }).map(
      (it) => it.created,
    );

  expect([created(true), created(false)]).toEqual([
    [4, 1],
    [4, 2, 1],
  ]);
});

test.each([
  [{ en_GB: 'Farah', ms_MY: 'x' }, 'Farah'],
  [{ en_GB: null, ms_MY: 'Farah' }, 'Farah'],
  ['Farah', 'Farah'],
  [undefined, undefined],
])('the name %j is %s', (name, text) => {
  expect(UserHelper.getName(name)).toBe(text);
});

test('amounts are written as people read them', () => {
  const { numberWithCommas, priceFormatter } = NumberFormatter;
  expect([
    numberWithCommas(1234567),
    numberWithCommas('-', true, true),
    numberWithCommas(null, true, true),
  ]).toEqual(['1,234,567', '-', '0']);
  expect(priceFormatter(1_250_000, false, true, true)).toBe('RM 1,250,000');
  expect(priceFormatter(1_250_000, true, true, true)).toBe('RM 125萬');
});
