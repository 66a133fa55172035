import { Path, Rect } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { GREY, INK, TEAL } from './scenery';

/** Modules of market data to choose from. */
export const ToolsNoventa = drawing(
  { width: 72, height: 72, viewBox: '0 0 72 72', fill: 'none' },
  <>
    <Rect width={72} height={72} rx={12} fill="#DFF2F2" />
    <Path d="M14 14H34V34H14zM38 14H58V34H38zM14 38H34V58H14z" fill="#fff" />
    <Path d="M38 38H58V58H38z" fill={TEAL} />
    <Path d="M18 30V24H21V30zM23 30V20H26V30zM28 30V26H31V30z" fill={GREY} />
    <Lines d="M42 28L46 24 49 27 54 20M18 44H30M18 48H30M18 52H25" stroke={GREY} strokeWidth={2} />
    <Lines d="M48 43V53M43 48H53" stroke="#fff" strokeWidth={2.5} />
    <Lines d="M14 14H34V34H14zM38 14H58V34H38zM14 38H34V58H14zM38 38H58V58H38z" stroke={INK} />
  </>,
);
