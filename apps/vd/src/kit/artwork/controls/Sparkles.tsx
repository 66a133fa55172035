import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

/** Four points around a middle. */
const sparkle = 'M0-5C.6-1.6 1.6-.6 5 0 1.6 .6 .6 1.6 0 5-.6 1.6-1.6 .6-5 0-1.6-.6-.6-1.6 0-5z';

export const Sparkles = drawing(
  { width: 16, height: 16, fill: 'none' },
  <>
    <Lines d={sparkle} stroke="#fff" strokeWidth={1.2} transform="translate(9.8 9.8)" />
    <Path d={sparkle} fill="#fff" transform="translate(3.2 5.6) scale(.44)" />
    <Path d={sparkle} fill="#fff" transform="translate(6 2.4) scale(.36)" />
  </>,
);
