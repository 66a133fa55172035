import Svg, { Path, type SvgProps } from 'react-native-svg';

export const CheckMark = ({ color, ...svg }: SvgProps & { color: string }) => (
  <Svg width={14} height={10} viewBox="0 0 14 10" {...svg}>
    <Path
      d="M1 5L5 9L13 1"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
