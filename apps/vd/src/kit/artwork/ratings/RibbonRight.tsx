import { G } from 'react-native-svg';
import { drawing } from '../drawing';
import { ribbonTail } from './ribbonTail';

export const RibbonRight = drawing(
  { width: 32, height: 32, fill: 'none' },
  <G transform="matrix(-1 0 0 1 32 0)">{ribbonTail}</G>,
);
