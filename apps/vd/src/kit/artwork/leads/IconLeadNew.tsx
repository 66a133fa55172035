import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const IconLeadNew = memo(
  drawing({ width: 16, height: 16, fill: '#008549' }, (color) => (
    <>
      <Lines d="M7.5 14A6 6 0 0 1 8 2M6.6 .6L8.2 2 6.6 3.6" stroke={color} />
      <Lines d="M11 2.8h0M13.2 5h0M14 8h0M13.2 11h0M11 13.2h0" stroke={color} strokeWidth={1.7} />
    </>
  )),
);
