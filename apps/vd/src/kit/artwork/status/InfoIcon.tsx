import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const InfoIcon = memo(lineIcon('M12 3a9 9 0 1 0 0 18a9 9 0 1 0 0-18zM12 11V16.5M12 7.7h0'));
