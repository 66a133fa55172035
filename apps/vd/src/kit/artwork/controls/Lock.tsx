import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const Lock = memo(
  lineIcon(
    'M6.5 10.5H17.5A1.5 1.5 0 0 1 19 12V19A1.5 1.5 0 0 1 17.5 20.5H6.5A1.5 1.5 0 0 1 5 19V12A1.5 1.5 0 0 1 6.5 10.5zM8 10.5V7.5A4 4 0 0 1 16 7.5V10.5M12 14.5V16.5',
  ),
);
