import { G } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

const arrow = <Lines d="M2.8 7A5.8 5.8 0 0 1 13.8 5.6M10.9 5.6H13.8V2.7" stroke="#2C2C2C" />;

export const Refresh = drawing(
  { width: 17, height: 16, fill: 'none' },
  <>
    {arrow}
    <G transform="rotate(180 8.5 8)">{arrow}</G>
  </>,
);
