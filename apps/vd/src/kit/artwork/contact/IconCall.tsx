import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { handset } from './handset';

export const IconCall = memo(
  drawing({ width: 25, height: 24, fill: 'none' }, (color) => <Lines d={handset} stroke={color} />),
);
