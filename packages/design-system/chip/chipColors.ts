import type { InteractionState } from '@tessel/surface';
import type { ColorToken } from '@tessel/theme';

export function surfaceColor({ disabled }: InteractionState, active: boolean): ColorToken {
  if (disabled) return 'fill/inactive/primary';
  return active ? 'fill/neutral/quaternary' : 'fill/neutral/secondary';
}

export function borderColor({ disabled }: InteractionState, active: boolean): ColorToken {
  if (disabled) return 'border/inactive/primary';
  return active ? 'border/active/tertiary' : 'border/active/primary';
}

export function textColor(disabled: boolean, active: boolean): ColorToken {
  if (disabled) return 'text/inactive/tertiary';
  return active ? 'text/active/tertiary' : 'text/active/primary';
}
