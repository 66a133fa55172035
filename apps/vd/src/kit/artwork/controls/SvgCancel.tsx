import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const SvgCancel = memo(
  drawing({ width: 24, height: 24, fill: '#0D1011' }, (color) => (
    <Lines d="M7.97 7.97L16.03 16.03M16.03 7.97L7.97 16.03" stroke={color} />
  )),
);
