import { useId } from 'react';
import Svg, { Circle, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

const gold = '#C3810A';

/** A badge with a trophy. */
export function VdAwardIcon(props: SvgProps) {
  const id = useId(); // a browser finds no gradient that stands on a hidden screen
  return (
    <Svg width={64} height={64} viewBox="0 0 64 64" {...props}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={1} y2={1}>
          <Stop offset={0} stopColor="#fff" />
          <Stop offset={1} stopColor="#E4E4E4" />
        </LinearGradient>
      </Defs>
      <Circle cx={32} cy={32} r={32} fill={`url(#${id})`} />
      <Circle cx={32} cy={32} r={29} fill="none" stroke={gold} />
      <G fill={gold}>
        <Path d="M24 19h16v10a8 8 0 0 1-16 0zM30.5 36h3v5h-3zM25 41h14v4H25z" />
        <Path
          d="M24 22h-5v3a6 6 0 0 0 6 6M40 22h5v3a6 6 0 0 1-6 6"
          fill="none"
          stroke={gold}
          strokeWidth={2}
        />
      </G>
    </Svg>
  );
}
