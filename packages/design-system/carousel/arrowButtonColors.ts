import type { ColorToken } from '@tessel/theme';
import type { ArrowButtonType } from './constants';

type Pair = [light: ColorToken, dark: ColorToken];

const backgrounds: Record<ArrowButtonType, Pair> = {
  primary: ['fill/static/primary', 'fill/static/secondary'],
  secondary: ['fill/transparency/primary', 'fill/transparency/secondary'],
  tertiary: ['fill/transparency/primary', 'fill/transparency/secondary'],
};

const icons: Record<ArrowButtonType, Pair> = {
  primary: ['icon/static/secondary', 'fill/static/primary'],
  secondary: ['icon/static/primary', 'border/static/secondary'],
  tertiary: ['icon/static/primary', 'icon/static/secondary'],
};

export const getArrowButtonBackgroundColor = (type: ArrowButtonType, isDark: boolean) =>
  backgrounds[type]?.[isDark ? 1 : 0] ?? 'fill/static/primary';

export const getArrowButtonIconColor = (type: ArrowButtonType, isDark: boolean) =>
  icons[type]?.[isDark ? 1 : 0] ?? 'fill/static/primary';

export const getArrowButtonBorderColor = (isDark: boolean): ColorToken =>
  isDark ? 'border/static/secondary' : 'border/static/primary';
