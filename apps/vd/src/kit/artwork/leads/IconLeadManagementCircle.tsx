import { memo } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { drawing } from '../drawing';

export const IconLeadManagementCircle = memo(
  drawing(
    { width: 24, height: 24, fill: 'none' },
    <G stroke="#000" strokeWidth={2} strokeLinejoin="round">
      <Circle cx={12} cy={12} r={9} />
      <Circle cx={12} cy={9.5} r={2.8} />
      <Path d="M6.2 18.5C7.2 16.2 9.3 15 12 15S16.8 16.2 17.8 18.5" />
    </G>,
  ),
);
