import type { TesselIconProps } from '@tessel/icons';
import { cloneElement, isValidElement, type ReactNode } from 'react';

/** A control's one vector icon, drawn in the control's size and colour. */
export function cloneIcon(children: ReactNode, props: TesselIconProps) {
  if (!isValidElement<TesselIconProps>(children)) throw new Error('children must be an Svg');
  return cloneElement(children, props);
}
