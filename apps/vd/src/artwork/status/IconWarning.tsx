/*
 * Draws a brown speech bubble, its tip at the bottom centre, around an exclamation mark: the
 * path's last segment and a filled circle.
 */
import { memo } from 'react';
import { Circle } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

const BROWN = '#942F00';

export const IconWarning = memo(
  drawing(
    { width: 24, height: 24, fill: 'none' },
    <>
      <Lines
        d="M6 3H18A3 3 0 0 1 21 6V15A3 3 0 0 1 18 18H14.5L12 21 9.5 18H6A3 3 0 0 1 3 15V6A3 3 0 0 1 6 3zM12 6.5V11"
        stroke={BROWN}
      />
      <Circle cx={12} cy={14} r={1} fill={BROWN} />
    </>,
  ),
);
