import { memo } from 'react';
import Svg, {
  ClipPath,
  Defs,
  G,
  LinearGradient,
  Path,
  Rect,
  Stop,
  type SvgProps,
} from 'react-native-svg';

const clouds = [
  'M38 76a16 16 0 0 1 30-8a20 20 0 0 1 36 6a12 12 0 0 1 4 24H44a12 12 0 0 1-6-22z',
  'M238 50a14 14 0 0 1 26-7a18 18 0 0 1 33 6a11 11 0 0 1 3 21h-56a11 11 0 0 1-6-20z',
];
const buildings = [
  'M0 150h46v116H0z',
  'M52 112h54v154H52z',
  'M112 166l36-28l36 28v100h-72z',
  'M190 92h50v174h-50z',
  'M246 140h44v126h-44z',
  'M296 118l40-20l40 20v148h-80z',
];

/** A town under clouds, for a cover without media. */
export const DefaultProfile = memo((props: SvgProps) => (
  <Svg
    viewBox="0 0 376 266"
    preserveAspectRatio="xMinYMin slice"
    {...props}
    style={[{ maxWidth: '100%', maxHeight: '100%' }, props.style]}
  >
    <Defs>
      <ClipPath id="cover">
        <Rect width={376} height={266} />
      </ClipPath>
      <LinearGradient id="cloud" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#FFFFFF" />
        <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
      </LinearGradient>
      <LinearGradient id="building" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#4A6274" />
        <Stop offset="1" stopColor="#0E2638" />
      </LinearGradient>
    </Defs>
    <G clipPath="url(#cover)">
      <Rect width={376} height={266} fill="#FFFFFF" />
      <Rect width={376} height={220} fill="#EFF1F5" />
      {clouds.map((d) => (
        <Path key={d} d={d} fill="url(#cloud)" opacity={0.5} />
      ))}
      {buildings.map((d) => (
        <Path key={d} d={d} fill="url(#building)" />
      ))}
    </G>
  </Svg>
));
DefaultProfile.displayName = 'DefaultProfile';
