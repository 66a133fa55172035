/*
 * Joins two path strings into one grey outline, moved 2 right and 3 down.
 */
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { cup, pencilAndRuler } from './tools';

export const ToolBoxO = drawing(
  { width: 24, height: 25, fill: 'none' },
  <Lines d={pencilAndRuler + cup} stroke="#C1C9D2" transform="translate(2 3)" />,
);
