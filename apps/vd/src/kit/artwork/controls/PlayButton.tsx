import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { triangle } from './triangle';

export const PlayButton = drawing(
  { width: 24, height: 24, fill: 'none' },
  <Path d={triangle} fill="#0D1011" />,
);
