import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { handset } from './handset';

export const IconCallPlus = memo(
  drawing(
    { width: 24, height: 24, fill: 'none' },
    <Lines d={`${handset}M17.5 3.5V9.5M14.5 6.5H20.5`} stroke="#0D1011" />,
  ),
);
