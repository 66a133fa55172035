import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const IconLeadHot = memo(
  drawing(
    { width: 16, height: 16, fill: '#C20000' },
    <Path d="M8.7 1C9.1 3.7 13 5.3 13 9.8A5 5.2 0 0 1 3 9.8C3 7.5 4.1 6.1 5.1 4.7C5.3 6 5.8 6.7 6.7 7C6.3 4.7 7 2.6 8.7 1z" />,
  ),
);
