/*
 * Pairs each spinner colour name with a background and a fill token. Leaving the argument out
 * gives dark, while a name absent from the table at run time gives light.
 */
import type { ColorToken } from '@tessel/theme';

type Colors = { bg: ColorToken; fill: ColorToken };

const types = {
  light: { bg: 'fill/pressed/primary', fill: 'fill/neutral/secondary' },
  red: { bg: 'fill/error/secondary', fill: 'fill/error/primary' },
  orange: { bg: 'fill/warning/secondary', fill: 'fill/warning/primary' },
  green: { bg: 'fill/success/secondary', fill: 'fill/success/primary' },
  dark: { bg: 'fill/hover/primary', fill: 'fill/active/tertiary' },
} satisfies Record<string, Colors>;

export type SpinnerType = keyof typeof types;

export const getSpinnerType = (color: SpinnerType = 'dark'): Colors => types[color] ?? types.light;
