/*
 * Draws a red rounded triangle around an exclamation mark: the path's last segment is its bar, the
 * filled circle its dot.
 */
import { memo } from 'react';
import { Circle } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

const RED = '#C20000';

export const IconError = memo(
  drawing(
    { width: 24, height: 24, fill: 'none' },
    <>
      <Lines
        d="M10.3 4.5A2 2 0 0 1 13.7 4.5L21 17.1A2 2 0 0 1 19.3 20H4.7A2 2 0 0 1 3 17.1zM12 9V13.5"
        stroke={RED}
      />
      <Circle cx={12} cy={16.5} r={1} fill={RED} />
    </>,
  ),
);
