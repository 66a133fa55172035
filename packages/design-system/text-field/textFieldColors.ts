import type { ColorToken } from '@tessel/theme';

type State = { error?: boolean; disabled?: boolean; focused?: boolean };

const rule =
  (error: ColorToken, disabled: ColorToken, otherwise: ColorToken, focused = otherwise) =>
  (state: State) => {
    if (state.error) return error;
    if (state.disabled) return disabled;
    return state.focused ? focused : otherwise;
  };

export const backgroundColor = rule(
  'fill/error/secondary',
  'fill/inactive/primary',
  'fill/neutral/secondary',
);
export const borderColor = rule(
  'border/error/primary',
  'border/inactive/primary',
  'border/active/primary',
  'border/active/tertiary',
);
export const inputTextColor = rule(
  'text/error/primary',
  'text/inactive/primary',
  'text/active/primary',
);
export const iconColor = rule(
  'icon/error/primary',
  'icon/inactive/tertiary',
  'icon/active/primary',
);
export const textTextColor = rule(
  'text/error/secondary',
  'text/inactive/primary',
  'text/active/primary',
);
export const textBackgroundColor = rule(
  'fill/error/primary',
  'fill/inactive/tertiary',
  'fill/transparency/primary',
);
export const helpTextColor = rule(
  'text/error/primary',
  'text/inactive/primary',
  'text/active/secondary',
);
