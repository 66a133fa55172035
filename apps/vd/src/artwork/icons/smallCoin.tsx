import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

interface CoinColors {
  disc: string;
  /** From the outside in. */
  rings: readonly [string, string, string];
  letter: string;
}

/** A coin to stand in a line of small text. */
export const smallCoin = (colors: CoinColors, letter: string) => (svg: SvgProps) => (
  <Svg width={11} height={11} fill="none" {...svg}>
    <Circle cx={5.5} cy={5.5} r={5} fill={colors.disc} />
    {colors.rings.map((stroke, index) => (
      <Circle
        key={stroke + String(index)}
        cx={5.5}
        cy={5.5}
        r={4.8 - index * 0.4}
        stroke={stroke}
        strokeWidth={0.4}
      />
    ))}
    <Path d={letter} stroke={colors.letter} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
