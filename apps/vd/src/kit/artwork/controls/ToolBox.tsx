import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { cup, pencilAndRuler } from './tools';

const INK = '#0D1011';

export const ToolBox = drawing(
  { width: 20, height: 19, fill: 'none' },
  <>
    <Lines d={pencilAndRuler} stroke={INK} />
    <Path d={cup} fill={INK} />
  </>,
);
