import type { ColorToken } from '@tessel/theme';
import type { InteractionState } from './InteractionState';

/** The tint of a control while it is pressed or hovered. */
export function DefaultSurfaceForeground(state: InteractionState): ColorToken | undefined {
  if (state.pressed) return 'fill/pressed/primary';
  return state.hovered ? 'fill/hover/primary' : undefined;
}
