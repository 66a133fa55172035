import { memo } from 'react';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const IconEmail = memo(
  drawing({ width: 24, height: 24, fill: 'none' }, (color) => (
    <Lines
      d="M5 5H19A2 2 0 0 1 21 7V17A2 2 0 0 1 19 19H5A2 2 0 0 1 3 17V7A2 2 0 0 1 5 5zM3.4 7.5L10.6 12.6A2.4 2.4 0 0 0 13.4 12.6L20.6 7.5"
      stroke={color}
    />
  )),
);
