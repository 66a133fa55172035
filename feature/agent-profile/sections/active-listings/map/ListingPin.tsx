import Svg, { Circle, Path } from 'react-native-svg';

interface Props {
  width?: number;
  height?: number;
}

/** Stands for a single listing. */
export const ListingPin = ({ width = 24, height = 24 }: Props) => (
  <Svg width={width} height={height} viewBox="0 0 32 28">
    <Path
      d="M16 27l-4-4.75A11 11 0 1 1 20 22.25Z"
      fill="#1C1F22"
      stroke="#EFF1F5"
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Circle cx={16} cy={12} r={6} fill="#fff" />
  </Svg>
);
