import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const IconLeadWarm = memo(
  drawing({ width: 16, height: 16, fill: '#CC4100' }, (color) => (
    <>
      <Lines d="M4.5 1.5V4M7.5 1.5V4M10.5 1.5V4" stroke={color} strokeWidth={1.3} />
      <Path
        d="M2 6H13A2.5 2.5 0 0 1 13 11H12.6A3.5 3.5 0 0 1 9.5 14H5.5A3.5 3.5 0 0 1 2 10.5zM13 7.4V9.6A1.1 1.1 0 0 0 13 7.4z"
        fillRule="evenodd"
      />
    </>
  )),
);
