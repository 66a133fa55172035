import { memo } from 'react';
import { lineIcon } from '../lineIcon';

export const ArrowRight = memo(lineIcon('M4 12H19.5M13 5.5L19.5 12 13 18.5'));
