import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const HideReviewIcon = drawing(
  { width: 14, height: 14, fill: 'none' },
  <Lines
    d="M1 7C2.4 4.4 4.5 3 7 3S11.6 4.4 13 7C11.6 9.6 9.5 11 7 11S2.4 9.6 1 7zM7 6.5a.5.5 0 1 0 0 1a.5.5 0 1 0 0-1zM2.2 12.2L11.8 1.8"
    stroke="#FF661F"
    strokeWidth={1.2}
  />,
);
