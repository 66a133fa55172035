import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const Flash = drawing(
  { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
  <Path d="M13.6 2L4.5 13.4H10.8L9.4 22 19.5 10H12.6z" fill="#FF661F" />,
);
