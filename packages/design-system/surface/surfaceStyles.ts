/*
 * Splits a surface's props and builds its base style. takeFrame returns the widths as a tuple, the
 * radii as an object and the remaining props; both surfaces spread the tuple into surfaceStyle
 * after the three tokens, and hand the radii to useStyleBorderRadius.
 */
import { type ColorToken, type ElevationToken, oncePerTheme, type RadiusName } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { compactBoxShadow } from './compactBoxShadow';

/** Border widths in points and corner radii by name. */
export type Frame = {
  borderWidth?: number;
  borderTopWidth?: number;
  borderBottomWidth?: number;
  borderStartWidth?: number;
  borderEndWidth?: number;
  borderRadius?: RadiusName;
  borderTopStartRadius?: RadiusName;
  borderTopEndRadius?: RadiusName;
  borderBottomStartRadius?: RadiusName;
  borderBottomEndRadius?: RadiusName;
};

/**
 * The widths are matched by position and share one type, so a swapped pair in takeFrame would
 * compile and draw the wrong side. Without an elevation, compactBoxShadow gives undefined and the
 * spread adds nothing.
 */
export const surfaceStyle = oncePerTheme(
  (
    { color, elevation },
    background: ColorToken | undefined,
    border: ColorToken | undefined,
    shadow: ElevationToken | undefined,
    borderWidth?: number,
    borderTopWidth?: number,
    borderBottomWidth?: number,
    borderStartWidth?: number,
    borderEndWidth?: number,
  ) =>
    StyleSheet.create({
      surface: {
        overflow: 'hidden',
        backgroundColor: color(background),
        // The framework draws a border without a colour in black.
        borderColor: color(border) ?? 'transparent',
        borderWidth,
        borderTopWidth,
        borderBottomWidth,
        borderStartWidth,
        borderEndWidth,
        ...compactBoxShadow(elevation(shadow)),
      },
    }).surface,
);

/** Parts the frame from the props that the view beneath takes. */
export function takeFrame<Props extends Frame>(props: Props) {
  // Names such as medium mean nothing to a View, so they must not stay in rest.
  const {
    borderWidth,
    borderTopWidth,
    borderBottomWidth,
    borderStartWidth,
    borderEndWidth,
    borderRadius,
    borderTopStartRadius,
    borderTopEndRadius,
    borderBottomStartRadius,
    borderBottomEndRadius,
    ...rest
  } = props;
  // The const assertion keeps a tuple of five; an ordinary array could not be spread into fixed
  // parameters.
  return {
    widths: [
      borderWidth,
      borderTopWidth,
      borderBottomWidth,
      borderStartWidth,
      borderEndWidth,
    ] as const,
    radii: {
      radius: borderRadius,
      topStartRadius: borderTopStartRadius,
      topEndRadius: borderTopEndRadius,
      bottomStartRadius: borderBottomStartRadius,
      bottomEndRadius: borderBottomEndRadius,
    },
    rest,
  };
}
