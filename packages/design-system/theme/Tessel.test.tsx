import { orlentaTheme } from '@tessel/orlenta-theme';
import { render } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { createProvider, useTessel } from './createProvider';
import { createTextStyle } from './createTextStyle';
import type { Tessel } from './Tessel';
import type { ThemeVariant } from './ThemeVariant';

const BaseProvider = createProvider();
const UnchangedProvider = createProvider({ theme: { light: undefined } });
const OrlentaProvider = createProvider({ theme: { light: orlentaTheme } });

type Provider = ComponentType<{ children: ReactNode; variant?: ThemeVariant }>;

function tesselIn(Provider?: Provider, variant?: ThemeVariant) {
  const seen: Tessel[] = [];
  const Reader = () => {
    seen.push(useTessel());
    return null;
  };
  render(
    Provider ? (
      <Provider variant={variant}>
        <Reader />
      </Provider>
    ) : (
      <Reader />
    ),
  );
  return seen[0] as Tessel;
}

test.each([
  ['outside a provider', tesselIn(), 'full', 'Inter-Regular', '#FFFFFF'],
  ['the base theme', tesselIn(BaseProvider), 'full', 'Inter-Regular', '#FFFFFF'],
  ['a brand that changes nothing', tesselIn(UnchangedProvider), 'full', 'Inter-Regular', '#FFFFFF'],
  ['the dark theme', tesselIn(BaseProvider, 'Dark'), 'full', 'Inter-Regular', '#000000'],
  ['the Orlenta theme', tesselIn(OrlentaProvider), 'small', 'Mulish-Regular', '#FFFFFF'],
  // A brand changes the light theme alone.
  ['Orlenta, dark', tesselIn(OrlentaProvider, 'Dark'), 'full', 'Inter-Regular', '#000000'],
])('%s answers by token', (_, tessel, buttons, fontFamily, surface) => {
  const { buttonsBorderRadius, color, elevation, gradient, spacing, typography } = tessel;
  expect(buttonsBorderRadius()).toBe(buttons);
  expect(typography('body/s')).toEqual({
    fontFamily,
    fontSize: 16,
    lineHeight: 24,
    letterSpacing: 0,
  });
  expect(color('surface')).toBe(surface);
  expect(gradient('double/blueTeal')).toEqual(['#0071EA', '#00CC70']);
  expect(elevation('hard/up/large')).toEqual({
    offset: { x: 0, y: -8 },
    color: '#282C2E',
    alpha: 0.2,
    blur: 16,
  });
  expect(spacing('x4', 1)).toBe(spacing('x4') - 1);
});

test('an absent token gives no value, an unknown step no distance', () => {
  const { color, elevation, spacing } = tesselIn();
  expect(color(undefined)).toBeUndefined();
  expect(elevation(undefined)).toBeUndefined();
  expect(color('text/none/primary' as 'surface')).toBeUndefined();
  expect(spacing('x7' as 'x8', 4)).toBe(0);
});

test('a brand keeps every colour that it does not name', () => {
  const [base, orlenta] = [tesselIn(BaseProvider), tesselIn(OrlentaProvider)];
  expect(orlenta.color('fill/active/primary')).toBe('#0C59BC');
  expect(orlenta.color('fill/active/tertiary')).toBe(base.color('fill/active/tertiary'));
});

test('a text style of its own takes its weight from the font name', () => {
  const options = { family: 'Inter', size: 16, lineHeightPercent: 1.5, letterSpacingPercent: -2 };
  expect(createTextStyle({ ...options, weight: '700' })).toEqual({
    fontFamily: 'Inter-Bold',
    fontSize: 16,
    lineHeight: 24,
    letterSpacing: -0.32,
  });
});
