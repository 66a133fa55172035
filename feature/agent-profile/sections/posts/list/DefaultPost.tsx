import { StyleSheet } from 'react-native';
import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

const line = '#D9D9D9';

/** Stands where a post has no picture: a page with a house and some text. */
export const DefaultPost = ({ style, ...drawing }: SvgProps) => (
  <Svg
    viewBox="0 0 328 254"
    preserveAspectRatio="xMinYMin slice"
    {...drawing}
    style={[styles.drawing, style]}
  >
    <Rect width={328} height={254} fill="#F6F7FA" />
    <G transform="rotate(-4 164 134)">
      <Rect x={82} y={26} width={164} height={216} rx={12} fill="#fff" />
      <Rect x={96} y={40} width={136} height={100} rx={6} fill="#E9EBF0" />
      <Path d="M126 88h76v44h-76z" fill="#FAFAFA" />
      <Path d="M164 54l48 36h-96z" fill="#9A9DA6" />
      <Path d="M155 104h18v28h-18z" fill="#C20000" />
      <Rect x={96} y={156} width={136} height={12} rx={6} fill={line} />
      <Rect x={96} y={180} width={136} height={12} rx={6} fill={line} />
      <Rect x={96} y={204} width={84} height={12} rx={6} fill={line} />
    </G>
  </Svg>
);

const styles = StyleSheet.create({
  drawing: {
    width: '100%',
    aspectRatio: 328 / 254,
    maxWidth: '100%',
    maxHeight: '100%',
    flexShrink: 0,
  },
});
