import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';
import { handset } from './handset';

export const WhatsappOutlined = memo(
  drawing({ width: 24, height: 24, fill: 'none' }, (color) => (
    <>
      <Lines d="M3.5 20.5L4.7 16.2A8.7 8.7 0 1 1 7.9 19.3z" stroke={color} />
      <Path d={handset} transform="translate(6.6 6.2) scale(.46)" />
    </>
  )),
);
