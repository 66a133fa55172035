import type { Typography } from './typographyScale';

const weightNames: Partial<Record<string, string>> = { '600': 'SemiBold', '700': 'Bold' };

type TextStyleOptions = {
  family: string;
  /** "400", "600", "700" ... */
  weight: string;
  size: number;
  letterSpacingPercent: number;
  /** A ratio of the size, such as 1.5. */
  lineHeightPercent: number;
};

export function createTextStyle(options: TextStyleOptions): Typography {
  const { family, weight, size, letterSpacingPercent, lineHeightPercent } = options;
  return {
    fontFamily: `${family}-${weightNames[weight] ?? 'Regular'}`,
    fontSize: size,
    lineHeight: size * lineHeightPercent,
    letterSpacing: (size * letterSpacingPercent) / 100,
  };
}
