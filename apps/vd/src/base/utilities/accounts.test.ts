import { Config } from '@core/env';
import { isInAppPurchaseEnabled } from './isInAppPurchaseEnabled';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['', 'sg', '', false],
  [undefined, 'my', '', false],
  ['PREMIUM', 'sg', '', true],
  ['PREMIUM', 'sg', 'LITE,PREMIUM', true],
  ['TEAM', 'sg', 'LITE,PREMIUM', false],
  ['TEAM', 'my', 'LITE,PREMIUM', true],
])('the package %j in %s buys credits in the app where "%s" may: %s', (code, market, list, may) => {
  jest.replaceProperty(Config, 'CREDIT_PACKAGES', list);

  expect(isInAppPurchaseEnabled(code, market)).toBe(may);
});
