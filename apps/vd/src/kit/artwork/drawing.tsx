import type { ReactNode } from 'react';
import Svg, { type SvgProps } from 'react-native-svg';

type Fill = SvgProps['fill'];

/**
 * A component that draws fixed shapes. What a caller gives goes to the canvas alone: a larger one
 * leaves the drawing in its corner, a `fill` colours the shapes without a colour of their own.
 */
export const drawing =
  (canvas: SvgProps, shapes: ReactNode | ((fill: Fill) => ReactNode)) =>
  ({ fill, ...props }: SvgProps) => {
    const color = fill || canvas.fill;
    return (
      <Svg {...canvas} {...props} fill={color}>
        {typeof shapes === 'function' ? shapes(color) : shapes}
      </Svg>
    );
  };
