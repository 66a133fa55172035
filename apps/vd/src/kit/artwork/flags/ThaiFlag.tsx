import { Rect } from 'react-native-svg';
import { drawing } from '../drawing';

export const ThaiFlag = drawing(
  { width: 24, height: 16, viewBox: '0 0 24 16' },
  <>
    <Rect width={24} height={16} rx={2} fill="#A51931" />
    <Rect y={2.67} width={24} height={10.66} fill="#F4F5F8" />
    <Rect y={5.33} width={24} height={5.34} fill="#2D2A4A" />
  </>,
);
