import {
  AccountRuleCode,
  isInAppPurchaseEnabled,
  validateAccountRuleCode,
} from './isInAppPurchaseEnabled';

test.each([
  [undefined, 'sg', false],
  ['', 'my', false],
  [AccountRuleCode.Premium, 'sg', true],
  ['DEVELOPER', 'sg', false],
  ['DEVELOPER', 'my', true],
  ['DEVELOPER', 'th', true],
])('the package %j in %s may buy credits in the app: %s', (code, market, isAllowed) => {
  expect(isInAppPurchaseEnabled(code, market)).toBe(isAllowed);
});

test('only packages of today are valid', () => {
  expect([AccountRuleCode.Lite, 'LITE_2023', undefined].map(validateAccountRuleCode)).toEqual([
    true,
    false,
    false,
  ]);
});
