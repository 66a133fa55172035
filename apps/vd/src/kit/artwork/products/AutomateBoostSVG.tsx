import { Circle, G } from 'react-native-svg';
import { drawing } from '../drawing';
import { Gradient, TEAL } from '../Gradient';
import { Lines } from '../Lines';
import { rocket } from './rocket';

const arrow = (
  <Lines
    d="M13.3 25.8A21 21 0 0 1 51.2 22.5M45.4 20.9L51.2 22.5 52.7 16.7"
    stroke="#FFF"
    strokeWidth={2}
  />
);

export const AutomateBoostSVG = drawing(
  { width: 66, height: 66 },
  <>
    <Gradient colors={TEAL}>{(paint) => <Circle cx={33} cy={33} r={33} fill={paint} />}</Gradient>
    {arrow}
    <G transform="rotate(180 33 33)">{arrow}</G>
    <G transform="translate(33 33) rotate(45)">{rocket}</G>
  </>,
);
