import { Circle, Path } from 'react-native-svg';
import { drawing } from '../drawing';

const DARK_GREEN = '#005730';
const check = 'M21 34.5L25.5 30 32.5 37 47 22.5 51.5 27 32.5 46z';

export const CheckmarkSmallGreen = drawing(
  { width: 72, height: 72, fill: 'none' },
  <>
    <Circle cx={36} cy={34} r={32} fill="#008549" />
    <Circle cx={36} cy={34} r={31} stroke={DARK_GREEN} strokeWidth={2} />
    <Path d={check} fill="#fff" />
    <Path d={check} stroke={DARK_GREEN} strokeLinejoin="round" />
  </>,
);
