import { StyleSheet } from 'react-native';
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

const line = '#D9D9D9';
const columns = [110, 146, 182];

/** Stands where an event has no picture: a calendar with one day marked. */
export const DefaultEvent = ({ style, ...drawing }: SvgProps) => (
  <Svg
    viewBox="0 0 328 246"
    preserveAspectRatio="xMidYMid slice"
    {...drawing}
    style={[styles.drawing, style]}
  >
    <Rect width={328} height={246} fill="#F6F7FA" />
    <G transform="rotate(4 164 123)">
      <Rect x={84} y={46} width={160} height={162} rx={12} fill="#fff" />
      <Path d="M84 84V58a12 12 0 0 1 12-12h136a12 12 0 0 1 12 12v26z" fill="#9A9DA6" />
      <Path d="M120 34v24M208 34v24" stroke="#5C5F69" strokeWidth={8} strokeLinecap="round" />
      {columns.map((x) => (
        <Rect key={x} x={x} y={102} width={24} height={24} rx={5} fill={line} />
      ))}
      {columns.slice(0, 2).map((x) => (
        <Rect key={x} x={x} y={142} width={24} height={24} rx={5} fill={line} />
      ))}
      <Circle cx={194} cy={154} r={16} fill="#C20000" />
    </G>
  </Svg>
);

const styles = StyleSheet.create({
  drawing: { width: '100%', aspectRatio: 4 / 3, maxWidth: '100%', flexShrink: 0 },
});
