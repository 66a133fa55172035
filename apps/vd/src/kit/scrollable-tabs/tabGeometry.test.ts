import { Animated, I18nManager } from 'react-native';
import { getComputedTabWidth, getScrollAmount, getTabBarWidth, getTranslateX } from './tabGeometry';

const layout = { width: 360 };
const routes = ['a', 'b', 'c', 'd'].map((key) => ({ key }));

const readRightToLeft = (isRTL: boolean) =>
  jest.spyOn(I18nManager, 'getConstants').mockReturnValue({
    isRTL,
    doLeftAndRightSwapInRTL: true,
  });
afterEach(() => jest.restoreAllMocks());

test.each([
  ['auto', true, 90],
  [120, true, 120],
  ['25%', true, 90],
  [undefined, true, 144],
  [undefined, false, 90],
] as const)(
  'a tab of width %s, in a row that scrolls: %s, is %s wide',
  (width, scrolls, expected) => {
    expect(getComputedTabWidth(1, layout, routes, scrolls, { b: 90 }, width)).toBe(expected);
  },
);

test('a tab that is not measured yet takes no room', () => {
  expect(getComputedTabWidth(0, layout, routes, true, {}, 'auto')).toBe(0);
});

test.each([
  // widths, selected, gap, width of the strip, scroll amount, the same from right to left
  [[100, 120, 90], 1, 0, 330, 0, -30],
  [[150, 150, 150, 150], 3, 0, 680, 320, 0],
  [[150, 150, 150, 150], 1, 0, 680, 45, 275],
  [[150, 150, 150, 150], 1, 10, 710, 60, 290],
  [[120, 120, 120], 1, 0, 420, 0, 0],
])('tabs of %j, the one at %s selected, %s apart', (widths, index, gap, width, ltr, rtl) => {
  const strip = {
    layout,
    gap,
    scrollEnabled: true,
    flattenedTabWidth: 'auto',
    navigationState: { index, routes: routes.slice(0, widths.length) },
    tabWidths: Object.fromEntries(widths.map((measured, i) => [routes[i]?.key, measured])),
  } as const;

  expect(getTabBarWidth(strip)).toBe(width);
  readRightToLeft(false);
  expect(getScrollAmount(strip)).toBe(ltr);
  readRightToLeft(true);
  expect(getScrollAmount(strip)).toBe(rtl);
});

test.each([
  [false, -40],
  [true, 60],
])('what lies over the strip follows it, from right to left: %s', (isRTL, expected) => {
  readRightToLeft(isRTL);
  expect(JSON.parse(JSON.stringify(getTranslateX(new Animated.Value(40), 100)))).toBe(expected);
});
