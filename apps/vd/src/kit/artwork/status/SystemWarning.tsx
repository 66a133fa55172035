import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const SystemWarning = drawing(
  { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
  <>
    <Path
      d="M9.8 3.8A2.5 2.5 0 0 1 14.2 3.8L21.8 17A2.5 2.5 0 0 1 19.6 20.8H4.4A2.5 2.5 0 0 1 2.2 17z"
      fill="#C20000"
    />
    <Lines d="M12 8.5V13M12 16.8h0" stroke="#fff" strokeWidth={2.2} />
  </>,
);
