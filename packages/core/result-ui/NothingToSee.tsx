import { useTessel } from '@tessel/theme';
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/** A house with closed shutters under a cloud. It fills its parent. */
export function NothingToSee() {
  const { color } = useTessel();
  const backdrop = color('fill/neutral/primary');
  const shade = color('fill/neutral/tertiary');
  const wall = color('fill/neutral/secondary');
  const accent = color('fill/active/primary');
  const line = {
    stroke: color('border/active/primary'),
    strokeWidth: 1.5,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;

  return (
    <Svg width="100%" height="100%" viewBox="0 0 196 115">
      <Ellipse cx={98} cy={56} rx={84} ry={44} fill={backdrop} />
      <Path d="M24 100V68h16V54h18v46M138 100V60h16v12h18v28" fill={shade} />
      <Path d="M69 62h58v38H69z" fill={wall} {...line} />
      <Path d="M62 64 98 36l36 28z" fill={accent} />
      <Rect x={91} y={78} width={14} height={22} fill={shade} {...line} />
      <Circle cx={102} cy={89} r={1} fill={line.stroke} />
      <Path d="M75 74h10v12H75zM111 74h10v12h-10z" fill={shade} {...line} />
      <Path
        d="M75 77h10M75 80h10M75 83h10M111 77h10M111 80h10M111 83h10"
        {...line}
        strokeWidth={1}
      />
      <Path d="M14 100h168" {...line} />
      <Path
        d="M118 38a8 8 0 0 1 1-16 12 12 0 0 1 23-3 9.5 9.5 0 0 1 11 9.5 9.5 9.5 0 0 1-9.5 9.5z"
        fill={wall}
        {...line}
      />
      <Path d="m126 45-2 5M136 45l-2 5M146 45l-2 5" {...line} />
    </Svg>
  );
}
