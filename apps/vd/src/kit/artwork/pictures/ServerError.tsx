import { Circle, Path } from 'react-native-svg';
import { Lines } from '../Lines';
import { illustration } from './illustration';
import { badge, INK, MIST } from './scenery';

const cloud = 'M42 92A19 19 0 0 1 44 54A27 27 0 0 1 95 53A20 20 0 0 1 100 92z';

export const ServerError = illustration(
  138,
  138,
  <>
    <Circle cx={69} cy={69} r={67} fill={MIST} />
    <Path d={cloud} fill="#fff" />
    <Lines d={cloud} stroke={INK} strokeWidth={3} />
    {badge(94, 94, '!')}
  </>,
  { maxWidth: 138, maxHeight: 138 },
);
