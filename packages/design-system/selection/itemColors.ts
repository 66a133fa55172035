import type { InteractionState } from '@tessel/surface';
import type { ColorToken } from '@tessel/theme';

/** A chip or tile, as its parts know it. */
export type Item = { checked?: boolean; state?: InteractionState };

export function itemBorderColor({ checked, state }: Item): ColorToken {
  if (state?.disabled) return 'border/inactive/primary';
  return checked ? 'border/active/tertiary' : 'border/active/primary';
}

export function itemTextColor({ checked, state }: Item): ColorToken {
  if (state?.disabled) return 'text/inactive/tertiary';
  return checked ? 'text/active/primary' : 'text/active/secondary';
}

export function itemIconColor({ checked, state }: Item): ColorToken {
  if (state?.disabled) return 'icon/inactive/primary';
  return checked ? 'icon/active/primary' : 'icon/active/secondary';
}

const hoverFills = {
  chip: { checked: 'fill/hover/primary', unchecked: 'fill/hover/secondary' },
  tile: { checked: 'fill/hover/primaryBlack', unchecked: 'fill/hover/secondaryBlack' },
} as const;

export function itemBackgroundColor(
  { checked, state }: Item,
  kind: keyof typeof hoverFills,
): ColorToken | undefined {
  if (state?.hovered) return hoverFills[kind][checked ? 'checked' : 'unchecked'];
  if (!checked) return undefined;
  return state?.disabled ? 'fill/inactive/primary' : 'fill/hover/secondary';
}
