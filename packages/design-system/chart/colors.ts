import type { ColorToken, Tessel } from '@tessel/theme';

export const PLOT_COLOR_TOKEN_MAP = {
  blue: 'fill/charts/blue',
  'blue-light': 'fill/charts/lightblue',
  'blue-lighter': 'fill/charts/lighterblue',
  orange: 'fill/charts/orange',
  'orange-light': 'fill/charts/lightorange',
  'orange-lighter': 'fill/charts/lighterorange',
  purple: 'fill/charts/purple',
  'purple-light': 'fill/charts/lightpurple',
  'purple-lighter': 'fill/charts/lighterpurple',
  gold: 'fill/charts/gold',
  'gold-light': 'fill/charts/lightgold',
  'gold-lighter': 'fill/charts/lightergold',
  gray: 'fill/charts/gray',
  'gray-light': 'fill/charts/lightgray',
  'gray-lighter': 'fill/charts/lightergray',
} satisfies Record<string, ColorToken>;

export const DEFAULT_COLOR_PALETTE: readonly ColorToken[] = [
  'fill/charts/blue',
  'fill/charts/gold',
  'fill/charts/purple',
  'fill/charts/orange',
  'fill/charts/gray',
];

const tokens: Partial<Record<string, string>> = PLOT_COLOR_TOKEN_MAP;

/** The colour that a plot colour, a token or a colour stands for in a theme. */
export function resolveColor(value: string | undefined, color: Tessel['color']) {
  if (!value) return undefined;
  const token = tokens[value] ?? value;
  const themed: unknown = color(token as ColorToken);
  return typeof themed === 'string' ? themed : token;
}
