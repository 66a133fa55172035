import type { PerformanceStatusCode } from '@vd/base/constants/listingCodes';
import { Colors } from '@vd/base/theme/Colors';
import type { ComponentType } from 'react';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** A gauge whose needle has turned by this many degrees from the left. */
const gauge =
  (turn: number, color: string): ComponentType<SvgProps> =>
  (props) => (
    <Svg width={120} height={72} viewBox="0 0 120 72" {...props}>
      <Path d="M12 60a48 48 0 0 1 96 0" fill="none" stroke={Colors.mercury} strokeWidth={14} />
      <Path
        d="M12 60a48 48 0 0 1 96 0"
        fill="none"
        stroke={color}
        strokeWidth={14}
        strokeDasharray={[(turn / 180) * Math.PI * 48, 200]}
      />
      <Path
        d="M60 60H22"
        stroke={Colors.mineShaft}
        strokeWidth={4}
        strokeLinecap="round"
        rotation={turn}
        origin="60, 60"
      />
      <Circle cx={60} cy={60} r={6} fill={Colors.mineShaft} />
    </Svg>
  );

/** How a listing does beside comparable ones, as a picture. */
export const PERFORMANCE_IMAGE: Record<PerformanceStatusCode, ComponentType<SvgProps>> = {
  'below-avg': gauge(25, Colors.cinnabar),
  avg: gauge(70, Colors.sun),
  'near-lead': gauge(115, Colors.greenlight),
  lead: gauge(160, Colors.green),
};
