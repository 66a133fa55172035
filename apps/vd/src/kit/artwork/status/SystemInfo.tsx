import { Circle } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const SystemInfo = drawing(
  { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
  <>
    <Circle cx={12} cy={12} r={10} fill="#0C59BC" />
    <Lines d="M12 11V17M12 7.2h0" stroke="#fff" strokeWidth={2.2} />
  </>,
);
