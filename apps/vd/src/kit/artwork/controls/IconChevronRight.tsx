import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const IconChevronRight = memo(
  drawing(
    { width: 12, height: 12, fill: 'none' },
    <Lines d="M4.5 2.5L8 6 4.5 9.5" stroke="#E03C31" />,
  ),
);
