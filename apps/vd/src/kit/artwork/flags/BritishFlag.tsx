import { Path, Rect } from 'react-native-svg';
import { drawing } from '../drawing';

const diagonals = 'M0 0 24 16M24 0 0 16';
const cross = 'M12 0V16M0 8H24';

export const BritishFlag = drawing(
  { width: 24, height: 16, viewBox: '0 0 24 16' },
  <>
    <Rect width={24} height={16} rx={2} fill="#012169" />
    <Path d={diagonals} stroke="#FFF" strokeWidth={3} />
    <Path d={diagonals} stroke="#C8102E" strokeWidth={1} />
    <Path d={cross} stroke="#FFF" strokeWidth={5} />
    <Path d={cross} stroke="#C8102E" strokeWidth={3} />
  </>,
);
