import { memo } from 'react';
import { Path } from 'react-native-svg';
import { drawing } from '../drawing';
import { thumb } from './thumb';

export const ThumbsDownActive = memo(
  drawing(
    { width: 24, height: 24, viewBox: '0 0 24 24', fill: 'none' },
    <Path d={thumb} fill="#0D1011" transform="rotate(180 12 12)" />,
  ),
);
