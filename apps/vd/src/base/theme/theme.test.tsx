import { act, renderAsync, screen } from '@testing-library/react-native';
import { provideHost } from '@vd/base/host';
import { observable, runInAction } from 'mobx';
import { Text } from 'react-native';
import { DarkTheme } from './DarkTheme';
import { DefaultTheme } from './DefaultTheme';
import { ThemeProvider, useTheme } from './ThemeProvider';

const Title = () => <Text style={useTheme().mainHeader.title}>Leads</Text>;

test('draws in the chosen theme, and anew when another is chosen', async () => {
  const appState = observable({ locale: 'en' as const, theme: 'default' });
  provideHost({ preferences: appState });
  await renderAsync(<Title />, { wrapper: ThemeProvider });
  expect(screen.getByText('Leads')).toHaveStyle(DefaultTheme.mainHeader.title);

  await act(async () => runInAction(() => (appState.theme = 'of an earlier version')));

  expect(screen.getByText('Leads')).toHaveStyle(DarkTheme.mainHeader.title);
});

/** Contrast of two colours in six hexadecimal digits, 1 to 21. */
const contrast = (...colors: [string, string]) => {
  const [bright = 1, dark = 1] = colors
    .map((color) => {
      const [red = 0, green = 0, blue = 0] = (color.match(/\w\w/g) ?? []).map((digits) => {
        const part = Number.parseInt(digits, 16) / 255;
        return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
      });
      return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
    })
    .sort((one, other) => other - one);
  return (bright + 0.05) / (dark + 0.05);
};

test.each([
  ['default', DefaultTheme.colors],
  ['dark', DarkTheme.colors],
])('texts of the %s theme stand out from what they lie on', (_, colors) => {
  const pairs = [
    ...[colors.background, colors.backgroundMuted, colors.card].flatMap((ground) =>
      [colors.textPrimary, colors.textThird, colors.primary].map((text) => [text, ground] as const),
    ),
    [colors.positive, colors.positiveMuted] as const,
    [colors.negative, colors.negativeMuted] as const,
    [colors.warning, colors.warningMuted] as const,
    [colors.textPrimary, colors.infoMuted] as const,
  ];

  expect(pairs.filter(([text, ground]) => contrast(text, ground) < 4.5)).toEqual([]);
});
