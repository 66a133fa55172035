import { drawing } from '../drawing';
import { coin, marks, silver } from './coin';

export const ACoinCrest = drawing(
  { width: 11, height: 11, fill: 'none' },
  coin({ x: 5.5, y: 5.5, radius: 5, mark: marks.A }, silver),
);
