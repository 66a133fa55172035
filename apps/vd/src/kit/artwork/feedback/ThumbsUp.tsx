import { memo } from 'react';
import Svg from 'react-native-svg';
import { Lines } from '../Lines';
import { thumb } from './thumb';

/** Looks the same wherever it stands, so it takes no props. */
export const ThumbsUp = memo(() => (
  <Svg width={24} height={24} fill="none">
    <Lines d={thumb} stroke="#0D1011" />
  </Svg>
));
