import { memo } from 'react';
import { Circle, Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { triangle } from './triangle';

export const IconPlayCircle = memo(
  drawing({ width: 21, height: 21, fill: '#0D1011' }, (color) => (
    <>
      <Circle cx={10.5} cy={10.5} r={9.25} fill="none" stroke={color} strokeWidth={1.5} />
      <Path d={triangle} transform="translate(4.7 4.5) scale(.5)" />
    </>
  )),
);
