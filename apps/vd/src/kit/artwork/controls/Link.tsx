import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { chain } from './chain';

export const Link = drawing(
  { width: 16, height: 17, fill: 'none' },
  <Lines
    d={chain}
    stroke="#2C2C2C"
    strokeWidth={2}
    transform="translate(0 .889) scale(.667) rotate(-45 12 12)"
  />,
);
