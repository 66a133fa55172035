import { getProductTypeCodes } from './getProductTypeCodes';
import { getLeadBadge } from './MainTabs';

test.each([
  [['isZippon', 'isBoosted'], true, 'zippon'],
  ['isBoosted', true, 'boost'],
  ['isBoosted', false, 'boost_v2'],
  ['isRankedLumeno', false, 'ranked_lumeno'],
  ['toString', true, ''],
  [[], true, ''],
  [undefined, true, ''],
])('listings with %j (unified: %s) are filtered by "%s"', (products, isUnified, code) => {
  expect(getProductTypeCodes(products, isUnified)).toBe(code);
});

test.each([
  [0, undefined],
  [1, 1],
  [99, 99],
  [100, '99+'],
])('%i unread leads show the badge %s', (unreadLeadCount, badge) => {
  expect(getLeadBadge({ leads: { unreadLeadCount } })).toBe(badge);
});
