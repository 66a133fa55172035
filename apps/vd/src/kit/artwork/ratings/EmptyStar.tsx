import { Path } from 'react-native-svg';
import { star, UNLIT } from './star';
import { starDrawing } from './starDrawing';

export const EmptyStar = starDrawing(<Path d={star} fill={UNLIT} />);
