/*
 * Turns a theme elevation into a boxShadow style, or gives undefined without one.
 */
import type { Elevation } from '@tessel/theme';
import type { ViewStyle } from 'react-native';

export function compactBoxShadow(elevation?: Elevation): ViewStyle | undefined {
  if (!elevation) return undefined;
  const { offset, blur, color, alpha } = elevation;
  // An alpha of 0.04 gives 10.2, rounded to 10 and padded from A to 0A; unpadded, the colour would
  // lose a digit.
  const alphaByte = Math.round(alpha * 255)
    .toString(16)
    .padStart(2, '0')
    .toUpperCase();
  return {
    boxShadow: [
      { offsetX: offset.x, offsetY: offset.y, blurRadius: blur, color: color + alphaByte },
    ],
  };
}
