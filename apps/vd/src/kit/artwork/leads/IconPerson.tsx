import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const IconPerson = memo(
  drawing(
    { width: 16, height: 16, fill: '#5A6067' },
    <Path d="M8 1.5a3 3 0 1 0 0 6a3 3 0 1 0 0-6zM8 8.7C11.2 8.7 13.5 10.6 13.5 13.3V14.5H2.5V13.3C2.5 10.6 4.8 8.7 8 8.7z" />,
  ),
);
