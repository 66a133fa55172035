import { Path } from 'react-native-svg';
import { LIT, star } from './star';
import { starDrawing } from './starDrawing';

export const FullStar = starDrawing(<Path d={star} fill={LIT} />);
