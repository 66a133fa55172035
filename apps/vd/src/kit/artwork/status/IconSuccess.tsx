import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const IconSuccess = memo(
  drawing(
    { width: 24, height: 24, fill: 'none' },
    <Lines d="M12 3a9 9 0 1 0 0 18a9 9 0 1 0 0-18zM8 12.2L10.8 15 16 9.5" stroke="#008549" />,
  ),
);
