import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const Radio = memo(lineIcon('M12 3a9 9 0 1 0 0 18a9 9 0 1 0 0-18z'));
