import { memo } from 'react';
import { Circle } from 'react-native-svg';
import { drawing } from '../drawing';

export const RadioCheck = memo(
  drawing({ width: 24, height: 24, viewBox: '0 0 24 24', fill: '#0D1011' }, (color) => (
    <>
      <Circle cx={12} cy={12} r={9} fill="none" stroke={color} strokeWidth={1.5} />
      <Circle cx={12} cy={12} r={5} />
    </>
  )),
);
