import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const IconLeadSeller = memo(
  drawing(
    { width: 16, height: 16, fill: '#CC8100' },
    <Path d="M1.5 4.5L4.8 7 8 2.5 11.2 7 14.5 4.5 13.3 11.5H2.7zM2.7 12.5H13.3V14H2.7z" />,
  ),
);
