import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

const INK = '#3E4246';
const GREY = '#C1C9D2';
const MIST = '#E8EBF0';
const VD = '#B61D22';
const ORL = '#0C59BC';

const marks = { '?': 'M-4-4A4 4 0 1 1 2 0Q0 1 0 3M0 8h0', '!': 'M0-7V2M0 7h0' };

const badge = (x: number, y: number, mark: keyof typeof marks, color: string) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={15} fill={color} stroke="#fff" strokeWidth={3} />
    <Path d={marks[mark]} fill="none" stroke="#fff" strokeWidth={3} strokeLinecap="round" />
  </G>
);

/** A magnifier over an empty chart. */
const noData = (color: string) => (props: SvgProps) => (
  <Svg viewBox="0 0 360 180" fill="none" {...props}>
    <Path d="M40 156H320" stroke={GREY} strokeWidth={3} strokeLinecap="round" />
    <Rect
      x={112}
      y={28}
      width={136}
      height={112}
      rx={10}
      fill="#fff"
      stroke={INK}
      strokeWidth={3}
    />
    <Path d="M132 118V92H148V118M160 118V70H176V118M188 118V100H204V118" fill={MIST} />
    <Path d="M128 120H232" stroke={GREY} strokeWidth={3} strokeLinecap="round" />
    <Path d="M243 115L264 136" stroke={color} strokeWidth={10} strokeLinecap="round" />
    <Circle cx={226} cy={98} r={25} fill="#fff" stroke={INK} strokeWidth={4} />
    <Path d="M216 98H236" stroke={GREY} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);
export const KelpioNoDataVd = noData(VD);
export const KelpioNoDataOrl = noData(ORL);

const faq = (color: string) => (props: SvgProps) => (
  <Svg viewBox="0 0 72 72" fill="none" {...props}>
    <Rect width={72} height={72} rx={12} fill={MIST} />
    <Path
      d="M16 18H56A4 4 0 0 1 60 22V46A4 4 0 0 1 56 50H34L24 60V50H16A4 4 0 0 1 12 46V22A4 4 0 0 1 16 18z"
      fill="#fff"
      stroke={INK}
      strokeWidth={2.5}
      strokeLinejoin="round"
    />
    {badge(36, 34, '?', color)}
  </Svg>
);
export const KelpioFaqVd = faq(VD);
export const KelpioFaqOrl = faq(ORL);

const incorrectData = (color: string) => (props: SvgProps) => (
  <Svg viewBox="0 0 72 72" fill="none" {...props}>
    <Rect width={72} height={72} rx={12} fill={MIST} />
    <Rect x={17} y={12} width={36} height={46} rx={4} fill="#fff" stroke={INK} strokeWidth={2.5} />
    <Path d="M24 24H46M24 32H46M24 40H36" stroke={GREY} strokeWidth={4} strokeLinecap="round" />
    {badge(51, 50, '!', color)}
  </Svg>
);
export const KelpioIncorrectDataVd = incorrectData(VD);
export const KelpioIncorrectDataOrl = incorrectData(ORL);

export const ResidentialPlaceholder = (props: SvgProps) => (
  <Svg viewBox="0 0 72 72" fill="none" {...props}>
    <Rect width={72} height={72} fill="#E3EDF5" />
    <Path d="M14 72V30H36V72z" fill="#9FB6CB" />
    <Path
      d="M19 37H24M27 37H32M19 45H24M27 45H32M19 53H24M27 53H32"
      stroke="#fff"
      strokeWidth={4}
    />
    <Path d="M34 48L50 34 66 48V72H34z" fill="#fff" />
    <Path d="M31 50L50 33 69 50" stroke={VD} strokeWidth={4} strokeLinejoin="round" />
    <Path d="M45 72V58H55V72z" fill={GREY} />
  </Svg>
);

export const CommercialPlaceholder = (props: SvgProps) => (
  <Svg viewBox="0 0 72 72" fill="none" {...props}>
    <Rect width={72} height={72} fill="#F3EEE6" />
    <Path d="M12 72V26H60V72z" fill="#fff" />
    <Path d="M18 34H54M18 42H54" stroke="#BFD3E6" strokeWidth={4} />
    <Path d="M9 50H63L60 58H12z" fill="#D98F4E" />
    <Path d="M18 72V60H34V72zM40 72V60H54V72z" fill={GREY} />
  </Svg>
);

export const IndustrialPlaceholder = (props: SvgProps) => (
  <Svg viewBox="0 0 72 72" fill="none" {...props}>
    <Rect width={72} height={72} fill="#E9ECEF" />
    <Path d="M50 46V18H58V46z" fill="#8593A0" />
    <Path d="M8 72V46L24 36V46L40 36V46H64V72z" fill="#B4C0CB" />
    <Path d="M16 58H24M32 58H40M48 58H56" stroke="#fff" strokeWidth={6} />
  </Svg>
);
