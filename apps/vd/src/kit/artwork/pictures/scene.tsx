import type { ReactNode } from 'react';
import { Circle } from 'react-native-svg';
import { illustration } from './illustration';
import { MIST } from './scenery';

/** What an empty or failed screen shows: shapes before a light disc, on 328 by 192 points. */
export const scene = (shapes: ReactNode) =>
  illustration(
    328,
    192,
    <>
      <Circle cx={164} cy={96} r={88} fill={MIST} />
      {shapes}
    </>,
  );
