import type { ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';
import { drawing } from '../drawing';

export type StarProps = SvgProps & { size?: number };

export function starDrawing(shapes: ReactNode) {
  const Star = drawing({ fill: 'none' }, shapes);
  return ({ size, ...canvas }: StarProps) => <Star width={size} height={size} {...canvas} />;
}
