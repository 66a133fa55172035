import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { bell } from './bell';

export const NotificationBellIcon = memo(
  drawing(
    { width: 24, height: 24 },
    <Lines d={bell} stroke="#5a6067" transform="translate(4 4) scale(.667)" strokeWidth={2} />,
  ),
);
