import { Lines } from '@vd/kit/artwork/Lines';
import { BLUSH, GREEN, GREY, INK, MIST, RED, TEAL } from '@vd/kit/artwork/pictures/scenery';
import { Circle, G, Path, Rect } from 'react-native-svg';

// What a drawn phone shows, on 80 by 144 points.

const text = (path: string, stroke = GREY) => <Lines d={path} stroke={stroke} strokeWidth={4} />;

const row = (y: number, isChosen = false) => (
  <G key={y} transform={`translate(0 ${y})`}>
    <Rect
      width={80}
      height={36}
      rx={5}
      fill={isChosen ? BLUSH : '#fff'}
      stroke={isChosen ? RED : MIST}
      strokeWidth={2}
    />
    <Rect x={5} y={5} width={26} height={26} rx={3} fill={isChosen ? '#F2B1AD' : MIST} />
    {text('M38 13H70', isChosen ? RED : GREY)}
    {text('M38 24H56')}
  </G>
);

/** Listings below each other, one of them in colour. */
export const listings = (chosen: number) =>
  [0, 1, 2].map((place) => row(14 + place * 43, place === chosen));

const bubble = (x: number, y: number, width: number, fill: string, line: string) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width={width} height={26} rx={9} fill={fill} />
    {text(`M10 13H${width - 12}`, line)}
  </G>
);

export const chat = (
  <>
    <Circle cx={11} cy={17} r={9} fill={MIST} />
    {text('M28 17H58')}
    {bubble(0, 36, 56, MIST, GREY)}
    {bubble(20, 70, 60, RED, '#fff')}
    {bubble(0, 104, 48, MIST, GREY)}
  </>
);

export const chart = (
  <>
    {text('M2 16H44', INK)}
    {text('M2 28H28')}
    <Path d="M4 132V104H16V132zM24 132V88H36V132zM44 132V96H56V132z" fill={GREY} />
    <Path d="M64 132V56H76V132z" fill={RED} />
    <Lines d="M8 84L30 68 50 74 70 42" stroke={TEAL} strokeWidth={4} />
    <Lines d="M0 134H80" stroke={INK} strokeWidth={3} />
  </>
);

export const photo = (
  <>
    <Rect y={10} width={80} height={74} rx={6} fill="#DFF2F2" />
    <Path d="M14 84V52L40 30 66 52V84z" fill="#fff" />
    <Path d="M8 54L40 26 72 54z" fill={RED} />
    <Path d="M34 84V64H46V84z" fill={GREY} />
    {text('M2 98H62', INK)}
    {text('M2 112H42')}
    <Rect y={122} width={80} height={18} rx={9} fill={RED} />
  </>
);

export const calendar = (
  <>
    <Rect y={14} width={80} height={84} rx={6} fill="#fff" stroke={GREY} strokeWidth={2} />
    <Path d="M0 32V20A6 6 0 0 1 6 14H74A6 6 0 0 1 80 20V32z" fill={RED} />
    <Lines
      d="M14 46h0M31 46h0M48 46h0M65 46h0M14 62h0M65 62h0M14 80h0M31 80h0M48 80h0M65 80h0"
      stroke={GREY}
      strokeWidth={8}
    />
    <Lines d="M31 62H48" stroke={TEAL} strokeWidth={14} />
    <Rect y={112} width={80} height={24} rx={12} fill={INK} />
    {text('M28 124H52', '#fff')}
  </>
);

export const map = (
  <>
    <Rect y={10} width={80} height={128} rx={6} fill="#E3F5EC" />
    <Lines d="M0 52L80 36M26 10L34 138M0 104L80 92" stroke="#fff" strokeWidth={7} />
    <Path d="M50 98C38 82 34 76 34 66A16 16 0 0 1 66 66C66 76 62 82 50 98z" fill={RED} />
    <Circle cx={50} cy={66} r={6} fill="#fff" />
  </>
);

const coin = (x: number, y: number) => (
  <G key={`${x} ${y}`} transform={`translate(${x} ${y})`}>
    <Circle r={15} fill="#FCB40A" stroke="#C3810A" strokeWidth={2} />
    <Lines d="M-5 6L0-7 5 6M-3 2H3" stroke="#7F5404" strokeWidth={2.5} />
  </G>
);

export const budget = (
  <>
    {text('M2 18H46', INK)}
    {coin(22, 52)}
    {coin(40, 52)}
    {coin(58, 52)}
    <Lines d="M6 92H74" stroke={GREY} strokeWidth={6} />
    <Lines d="M6 92H48" stroke={RED} strokeWidth={6} />
    <Circle cx={48} cy={92} r={9} fill="#fff" stroke={RED} strokeWidth={4} />
    <Rect y={116} width={80} height={22} rx={11} fill={RED} />
  </>
);

export const portrait = (
  <>
    <Circle cx={40} cy={48} r={30} fill={MIST} />
    <Path d="M16 66A24 24 0 0 1 64 66A30 30 0 0 1 16 66z" fill={TEAL} />
    <Circle cx={40} cy={40} r={12} fill="#E8B890" />
    {text('M14 94H66', INK)}
    {text('M24 108H56')}
    <Lines d="M20 128h0M33 128h0M47 128h0M60 128h0" stroke="#F2A926" strokeWidth={8} />
  </>
);

/** The same house on two pages. */
export const portals = (
  <>
    {[TEAL, RED].map((color, place) => (
      <G key={color} transform={`translate(0 ${12 + place * 66})`}>
        <Rect width={80} height={58} rx={6} fill="#fff" stroke={color} strokeWidth={3} />
        <Path d="M0 14V6A6 6 0 0 1 6 0H74A6 6 0 0 1 80 6V14z" fill={color} />
        <Path d="M30 50V36L40 26 50 36V50z" fill={GREY} />
      </G>
    ))}
  </>
);

/** What a product costs, before the agent agrees. */
export const offer = (
  <>
    {text('M14 22H66', INK)}
    {coin(40, 58)}
    {text('M24 88H56')}
    <Rect y={104} width={80} height={18} rx={9} fill={GREEN} />
    <Rect y={126} width={80} height={12} rx={6} fill={MIST} />
  </>
);
