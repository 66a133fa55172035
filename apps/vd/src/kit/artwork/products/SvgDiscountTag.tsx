import { Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const SvgDiscountTag = drawing(
  { width: 20, height: 21, fill: 'none' },
  <Path
    d="M4 2.5H9.8a2 2 0 0 1 1.4.6L17.9 9.8a2 2 0 0 1 0 2.8L12.1 18.4a2 2 0 0 1-2.8 0L2.6 11.7A2 2 0 0 1 2 10.3V4.5a2 2 0 0 1 2-2zM6.2 5a1.6 1.6 0 1 0 0 3.2a1.6 1.6 0 1 0 0-3.2z"
    fill="#E03C31"
    fillRule="evenodd"
  />,
);
