import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { cup, pencilAndRuler } from './tools';

export const ToolBoxO = drawing({ width: 24, height: 25, fill: '#C1C9D2' }, (color) => (
  <Lines d={pencilAndRuler + cup} stroke={color} transform="translate(2 3)" />
));
