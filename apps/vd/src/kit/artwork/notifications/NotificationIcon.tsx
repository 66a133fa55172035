import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { bell } from './bell';

export const NotificationIcon = memo(
  drawing({ width: 24, height: 24 }, <Lines d={bell} stroke="#3E4246" />),
);
