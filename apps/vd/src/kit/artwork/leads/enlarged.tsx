import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** A lead's small icon, drawn whole on a larger canvas. */
export const enlarged = (Icon: ComponentType<SvgProps>) => (canvas: SvgProps) => (
  <Icon width={24} height={24} viewBox="0 0 16 16" {...canvas} />
);
