import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const Filter = memo(
  lineIcon(
    'M4 7H13M17 7H20M15 4.8a2.2 2.2 0 1 0 0 4.4a2.2 2.2 0 1 0 0-4.4zM4 17H7M11 17H20M9 14.8a2.2 2.2 0 1 0 0 4.4a2.2 2.2 0 1 0 0-4.4z',
  ),
);
