import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { TesselIcon } from './TesselIcon';

/** An icon of our own on a 24 by 24 canvas: lines, or a solid shape with holes. */
export const drawnIcon = (kind: 'lines' | 'solid', path: string): TesselIcon =>
  memo(({ width = 24, height = 24, fill = 'currentColor', ...svg }) => (
    <Svg width={width} height={height} viewBox="0 0 24 24" {...svg}>
      {kind === 'solid' ? (
        <Path d={path} fill={fill} fillRule="evenodd" />
      ) : (
        <Path
          d={path}
          fill="none"
          stroke={fill}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  ));
