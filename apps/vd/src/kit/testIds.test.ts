import { Config } from '@core/env';
import { injectTabBarViewId } from '@vd/kit/injectTabBarViewId';
import { injectViewId } from '@vd/kit/injectViewId';
import { removeSpaces } from '@vd/kit/removeSpaces';

const tags = () => [
  injectViewId('menu'),
  injectTabBarViewId('tabs'),
  injectTabBarViewId('t', true),
];

test('views carry tags in internal builds alone', () => {
  expect(tags()).toEqual([
    { testID: 'test-menu' },
    { tabBarTestID: 'test-tabs' },
    { tabBarTestID: 't' },
  ]);
  expect(injectViewId('')).toBeUndefined();

  jest.replaceProperty(Config, 'FLAVOR', '');
  expect(tags()).toEqual([undefined, undefined, undefined]);
});

test('an id made of a name has no spaces', () => {
  expect(removeSpaces('My Active\tListings')).toBe('MyActive\tListings');
});
