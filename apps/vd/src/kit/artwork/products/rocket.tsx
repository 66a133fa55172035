import { Path } from 'react-native-svg';

/** Upright, around the origin, 20 points tall. */
export const rocket = (
  <Path
    d="M0-10C4-6.5 4.6-1 3.4 4H-3.4C-4.6-1-4-6.5 0-10zM0-3.8a1.7 1.7 0 1 0 0 3.4a1.7 1.7 0 1 0 0-3.4zM-4.6 0V5.4L-7.6 7.4V3.6zM4.6 0V5.4L7.6 7.4V3.6zM-1.8 5.6H1.8L0 10z"
    fill="#FFF"
    fillRule="evenodd"
  />
);
