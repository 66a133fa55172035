import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const ArrowLeft = memo(lineIcon('M20 12H4.5M11 5.5L4.5 12 11 18.5'));
