import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const Leads = memo(
  lineIcon(
    'M9 4a3.3 3.3 0 1 0 0 6.6a3.3 3.3 0 1 0 0-6.6zM2.8 19.5C2.8 16 5.4 13.6 9 13.6S15.2 16 15.2 19.5M15.5 4.3A3.3 3.3 0 0 1 15.5 10.3M17.6 14.2C19.9 15 21.2 17 21.2 19.5',
  ),
);
