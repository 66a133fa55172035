import { Circle, G, Path, Rect } from 'react-native-svg';
import { Lines } from '../Lines';

export const INK = '#3E4246';
export const GREY = '#C1C9D2';
export const MIST = '#E8EBF0';
export const RED = '#B61D22';
export const BLUSH = '#FBECED';
export const GREEN = '#008549';
export const TEAL = '#007C80';

const marks = {
  '!': 'M0-6V1M0 6h0',
  '?': 'M-3.6-3.2A3.6 3.6 0 1 1 1.6 .2Q0 1 0 2.6M0 6.6h0',
  x: 'M-4.5-4.5L4.5 4.5M4.5-4.5L-4.5 4.5',
  check: 'M-5 .5L-1.5 4 5.5-3.5',
};

/** A round sign that says what the picture is about. */
export const badge = (x: number, y: number, mark: keyof typeof marks, color = RED) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={15} fill={color} stroke="#fff" strokeWidth={3} />
    <Lines d={marks[mark]} stroke="#fff" strokeWidth={3} />
  </G>
);

/** A sheet of paper 84 wide and 104 high, with lines of text. */
export const sheet = (x: number, y: number) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width={84} height={104} rx={8} fill="#fff" stroke={INK} strokeWidth={3} />
    <Lines d="M16 20H44" stroke={INK} strokeWidth={5} />
    <Lines d="M16 38H68M16 54H68M16 70H68M16 86H44" stroke={GREY} strokeWidth={5} />
  </G>
);

/** A house 64 wide and 62 high, standing on y. */
export const house = (x: number, y: number, wall = '#fff') => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M10-34V0H54V-34" fill={wall} />
    <Lines d="M10-34V0H54V-34M26 0V-20H38V0" stroke={INK} strokeWidth={3} />
    <Path d="M0-32L32-62 64-32z" fill={RED} />
    <Lines d="M0-32L32-62 64-32z" stroke={INK} strokeWidth={3} />
  </G>
);

/** A magnifier around a point. */
export const magnifier = (x: number, y: number) => (
  <G transform={`translate(${x} ${y})`}>
    <Lines d="M20 20L36 36" stroke={INK} strokeWidth={9} />
    <Circle r={25} fill="#fff" stroke={INK} strokeWidth={4} />
    <Lines d="M-14-6A15 15 0 0 1-4-14.5" stroke={GREY} strokeWidth={3} />
  </G>
);

/** A card 124 wide and 96 high with bars of a chart. */
export const chart = (x: number, y: number) => (
  <G transform={`translate(${x} ${y})`}>
    <Rect width={124} height={96} rx={8} fill="#fff" stroke={INK} strokeWidth={3} />
    <Path d="M20 76V54H34V76zM44 76V38H58V76zM68 76V62H82V76z" fill={GREY} />
    <Path d="M92 76V24H106V76z" fill={RED} />
    <Lines d="M14 78H112" stroke={INK} strokeWidth={3} />
  </G>
);

/** A speech bubble 76 wide and 60 high, with nothing said. */
export const bubble = (x: number, y: number) => (
  <G transform={`translate(${x} ${y})`}>
    <Path
      d="M10 0H66A10 10 0 0 1 76 10V38A10 10 0 0 1 66 48H26L12 60V48H10A10 10 0 0 1 0 38V10A10 10 0 0 1 10 0z"
      fill="#fff"
      stroke={INK}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Lines d="M20 24h0M38 24h0M56 24h0" stroke={GREY} strokeWidth={8} />
  </G>
);
