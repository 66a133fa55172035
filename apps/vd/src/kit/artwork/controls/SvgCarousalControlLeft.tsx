import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const SvgCarousalControlLeft = memo(
  drawing(
    { width: 23, height: 46, fill: '#505050' },
    <>
      <Path d="M0 1A20 20 0 0 1 0 41z" />
      <Lines d="M10 15L4 21 10 27" stroke="#fff" strokeWidth={2} />
    </>,
  ),
);
