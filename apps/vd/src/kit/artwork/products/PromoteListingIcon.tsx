import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const PromoteListingIcon = drawing(
  { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
  <Lines
    d="M4 9.5H8L16 5V18L8 13.5H4A1 1 0 0 1 3 12.5V10.5A1 1 0 0 1 4 9.5zM6.5 13.5L8 19H10.5L9.3 14.3M19 8.5A4.2 4.2 0 0 1 19 14.5"
    stroke="#007C80"
  />,
);
