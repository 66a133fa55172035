import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { thumb } from './thumb';

export const ThumbsDown = memo(
  drawing(
    { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
    <Lines d={thumb} stroke="#0D1011" transform="rotate(180 12 12)" />,
  ),
);
