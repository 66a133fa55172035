import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Svg, { type SvgProps } from 'react-native-svg';

/** A picture as large as its container allows, in its own proportions. A caller's style is added. */
export function illustration(width: number, height: number, shapes: ReactNode, limits?: ViewStyle) {
  const sizing: ViewStyle = {
    width: '100%',
    aspectRatio: width / height,
    maxWidth: '100%',
    maxHeight: '100%',
    ...limits,
  };
  return ({ style, ...canvas }: SvgProps) => (
    <Svg
      viewBox={`0 0 ${width} ${height}`}
      fill="none"
      {...canvas}
      style={StyleSheet.flatten([sizing, style])}
    >
      {shapes}
    </Svg>
  );
}
