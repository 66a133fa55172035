import { orlentaTheme } from '@tessel/orlenta-theme';
import { merged } from './merged';
import { Tessel } from './Tessel';
import { BaseTheme, DarkTheme, HighContrastTheme } from './themes';
import type { ColorToken } from './tokens';

const quiet: ColorToken[] = ['surface', 'fill/neutral/primary', 'fill/neutral/secondary'];
const strong: ColorToken[] = [
  'fill/active/primary',
  'fill/active/tertiary',
  'fill/neutral/quaternary',
  'fill/success/primary',
  'fill/error/primary',
  'fill/warning/primary',
  'fill/brand/blue',
  'fill/brand/teal',
];

/** Every text colour, and some others that colour text, with what lies beneath it. */
const pairs: [text: ColorToken, beneath: ColorToken[]][] = [
  ['text/active/primary', [...quiet, 'fill/active/secondary', 'fill/neutral/tertiary']],
  ['text/active/secondary', [...quiet, 'fill/neutral/tertiary']],
  ['text/active/tertiary', strong],
  ['text/active/quaternary', ['surface']],
  ['text/inactive/primary', [...quiet, 'fill/inactive/primary', 'fill/brand/lightteal']],
  ['text/inactive/secondary', quiet],
  ['text/inactive/tertiary', [...quiet, 'fill/inactive/primary', 'fill/inactive/tertiary']],
  ['text/neutral/primary', quiet],
  ['text/static/primary', ['fill/static/secondary', 'fill/active/primary']],
  ['text/static/secondary', ['fill/static/primary']],
  ['text/focus/primary', quiet],
  ['text/success/primary', ['surface', 'fill/success/secondary']],
  ['text/success/secondary', ['fill/success/primary']],
  ['text/success/tertiary', ['surface', 'fill/success/secondary']],
  ['text/error/primary', ['surface', 'fill/error/secondary']],
  ['text/error/secondary', ['fill/error/primary']],
  ['text/error/tertiary', ['surface', 'fill/error/secondary', 'fill/active/secondary']],
  ['text/warning/primary', ['surface', 'fill/warning/secondary']],
  ['text/warning/tertiary', ['surface', 'fill/warning/secondary']],
  ['text/brand/teal', ['surface']],
  ['surface', ['fill/active/primary']],
  ['fill/inactive/secondary', ['fill/active/secondary']],
];

function luminance(color: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((start) => {
    const channel = Number.parseInt(color.slice(start, start + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(one: string, other: string) {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

test.each([
  ['base', BaseTheme],
  ['dark', DarkTheme],
  ['high-contrast', HighContrastTheme],
  ['Orlenta', merged(BaseTheme, orlentaTheme)],
])('every text of the %s theme is legible on what lies beneath it', (_, theme) => {
  const { color } = Tessel.create(theme);
  const illegible = pairs.flatMap(([text, beneath]) =>
    beneath
      .map((fill) => ({ text, fill, ratio: contrast(color(text), color(fill)) }))
      .filter(({ ratio }) => !(ratio >= 4.5)),
  );
  expect(illegible).toEqual([]);
});
