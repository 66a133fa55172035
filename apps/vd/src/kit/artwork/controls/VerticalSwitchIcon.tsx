import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

/** Drawn on 20 by 20 points, and whole at any size. */
export const VerticalSwitchIcon = memo(
  drawing(
    { width: 16, height: 16, viewBox: '0 0 20 20' },
    <Lines
      d="M6.5 16V4M3 7.5L6.5 4 10 7.5M13.5 4V16M10 12.5L13.5 16 17 12.5"
      stroke="#0d1011"
      strokeWidth={1.7}
    />,
  ),
);
