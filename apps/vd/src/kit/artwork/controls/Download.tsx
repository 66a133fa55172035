import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const Download = drawing(
  { width: 16, height: 17, fill: 'none' },
  <Lines
    d="M8 2V10.5M4.5 7.2L8 10.5 11.5 7.2M2 11V13A1.8 1.8 0 0 0 3.8 14.8H12.2A1.8 1.8 0 0 0 14 13V11"
    stroke="#2C2C2C"
  />,
);
