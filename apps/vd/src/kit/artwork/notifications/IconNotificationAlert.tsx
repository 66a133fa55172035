import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { bell } from './bell';

/** Drawn on 24 by 24 points, and whole at any size. */
export const IconNotificationAlert = memo(
  drawing({ width: 16, height: 16, viewBox: '0 0 24 24', fill: '#000' }, (color) => (
    <Lines
      d={`${bell}M2.5 8.5A9 9 0 0 1 5.5 3.5M21.5 8.5A9 9 0 0 0 18.5 3.5`}
      stroke={color}
      strokeWidth={2}
    />
  )),
);
