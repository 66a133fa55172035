import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const NewLeadIndicator = memo(
  drawing(
    { width: 4, height: 72, fill: 'none' },
    <Path d="M0 0A4 4 0 0 1 4 4V68A4 4 0 0 1 0 72z" fill="#C20000" />,
  ),
);
