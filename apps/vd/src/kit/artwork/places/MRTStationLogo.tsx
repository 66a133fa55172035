import { Path, Rect } from 'react-native-svg';
import { drawing } from '../drawing';

/** The front of a train on a station's sign. */
export const MRTStationLogo = drawing(
  { width: 32, height: 32, viewBox: '0 0 32 32', fill: 'none' },
  <>
    <Rect width={32} height={32} rx={6} fill="#262839" />
    <Path
      d="M11.5 5H20.5A3.5 3.5 0 0 1 24 8.5V19A3 3 0 0 1 21 22H11A3 3 0 0 1 8 19V8.5A3.5 3.5 0 0 1 11.5 5zM10.5 9V14.5H21.5V9zM12 17a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 1 0 0-2.6zM20 17a1.3 1.3 0 1 0 0 2.6a1.3 1.3 0 1 0 0-2.6zM11 23.5H13.3L11.3 27H9zM18.7 23.5H21L23 27H20.7z"
      fill="#fff"
      fillRule="evenodd"
    />
  </>,
);
