import type { InteractionState } from '@tessel/surface';
import type { ColorToken } from '@tessel/theme';

export function hoverBackground({ hovered, focused }: InteractionState): ColorToken | undefined {
  if (hovered) return 'fill/hover/secondary';
  return focused ? 'fill/hover/primary' : undefined;
}
