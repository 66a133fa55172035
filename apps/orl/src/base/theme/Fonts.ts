import { DeviceHelper } from '@orl/base/helpers/DeviceHelper';
import type { TextStyle } from 'react-native';
import { Colors } from './Colors';

const families = {
  300: 'Mulish-Regular',
  500: 'Mulish-SemiBold',
  700: 'Mulish-Bold',
} as const;
type Weight = keyof typeof families;

const isLowResolution = DeviceHelper.isLowResolutionPhone();

/** Small phones have smaller texts. */
const weight = (value: Weight, size: number, smallSize = size - 2) =>
  ({
    fontFamily: families[value],
    fontStyle: 'normal',
    fontSize: isLowResolution ? smallSize : size,
  }) as const;

const named = (value: Weight, color: string, fontSize: number, extra?: TextStyle) => ({
  fontFamily: families[value],
  color,
  fontSize,
  ...extra,
});

const { textColorPrimary: primary, textColorSecondary: secondary } = Colors;

/** The text styles of the brand: by what they are for, and by weight and size. */
export const Fonts = {
  h3: named(300, primary, 48),
  h4: named(300, primary, 34),
  h5: named(300, primary, 20),
  h6: named(500, primary, 20),
  subtitle1: named(300, primary, 16, { textTransform: 'capitalize', letterSpacing: 0.15 }),
  subtitle2: named(500, primary, 14),
  body1: named(300, primary, 16),
  body2: named(300, secondary, 14),
  BUTTON: named(500, primary, 14, { textTransform: 'uppercase' }),
  caption: named(300, secondary, 12),
  OVERLINE: named(300, secondary, 10, { textTransform: 'uppercase' }),

  weight300_10: weight(300, 10),
  weight300_12: weight(300, 12),
  weight300_13: weight(300, 13),
  weight300_14: weight(300, 14),
  weight300_16: weight(300, 16),
  weight300_18: weight(300, 18),
  weight300_20: weight(300, 20),
  weight300_24: weight(300, 24),

  weight500_8: weight(500, 10, 6),
  weight500_10: weight(500, 10),
  weight500_12: weight(500, 12),
  weight500_14: weight(500, 14),
  weight500_16: weight(500, 16),
  weight500_18: weight(500, 18),
  weight500_20: weight(500, 20),
  weight500_24: weight(500, 24),

  weight700_12: weight(700, 12),
  weight700_14: weight(700, 14),
  weight700_16: weight(700, 16),
  weight700_18: weight(700, 18),
  weight700_20: weight(700, 22),
  weight700_24: weight(700, 24),
  weight700_32: weight(700, 32),
};
