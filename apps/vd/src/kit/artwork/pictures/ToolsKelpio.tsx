import { G, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { BLUSH, chart } from './scenery';

/** Prices and transactions. */
export const ToolsKelpio = drawing(
  { width: 72, height: 72, viewBox: '0 0 72 72', fill: 'none' },
  <>
    <Rect width={72} height={72} rx={12} fill={BLUSH} />
    <G transform="translate(11 17) scale(.4)">{chart(0, 0)}</G>
  </>,
);
