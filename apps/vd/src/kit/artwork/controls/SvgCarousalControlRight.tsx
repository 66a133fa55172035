import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { Lines } from '../Lines';

export const SvgCarousalControlRight = memo(
  drawing(
    { width: 24, height: 46, fill: '#505050' },
    <>
      <Path d="M24 1A20 20 0 0 0 24 41z" />
      <Lines d="M13 15L19 21 13 27" stroke="#fff" strokeWidth={2} />
    </>,
  ),
);
