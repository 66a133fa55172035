import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { chain } from './chain';

export const ChainSvg = memo(
  drawing({ width: 24, height: 24, fill: 'none' }, (color) => (
    <Lines d={chain} stroke={color} transform="rotate(-45 12 12)" />
  )),
);
