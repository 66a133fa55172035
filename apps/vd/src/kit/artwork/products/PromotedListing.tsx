import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

const TEAL = '#007C80';

export const PromotedListing = drawing(
  { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
  <>
    <Lines d="M3.5 11L12 3.5 20.5 11M5.5 9.5V20H18.5V9.5" stroke={TEAL} />
    <Path
      d="M12 8.5L13.5 11.7 17 12.1 14.4 14.4 15.1 17.8 12 16.1 8.9 17.8 9.6 14.4 7 12.1 10.5 11.7z"
      fill={TEAL}
    />
  </>,
);
