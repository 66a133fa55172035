import type { ColorToken } from '@tessel/theme';

export function iconColor(disabled: boolean, selected: boolean): ColorToken {
  if (disabled) return 'icon/inactive/tertiary';
  return selected ? 'icon/active/primary' : 'icon/active/secondary';
}
