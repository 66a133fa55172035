import { Path } from 'react-native-svg';
import { LIT, leftHalf, star, UNLIT } from './star';
import { starDrawing } from './starDrawing';

export const HalfStar = starDrawing(
  <>
    <Path d={star} fill={UNLIT} />
    <Path d={leftHalf} fill={LIT} />
  </>,
);
