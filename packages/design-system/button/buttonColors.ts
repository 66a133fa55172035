import type { SpinnerType } from '@tessel/spinner';
import { DefaultSurfaceForeground, type InteractionState } from '@tessel/surface';
import { type ColorToken, type ElevationToken, useTessel } from '@tessel/theme';
import { type ButtonState, type ButtonType, useButton } from './ButtonProvider';

type Look = {
  background?: ColorToken;
  border?: ColorToken;
  text: ColorToken;
  icon: ColorToken;
  spinner: SpinnerType;
  elevation?: ElevationToken;
};

const looks: Record<ButtonType, Look> = {
  primary: {
    background: 'fill/active/primary',
    border: 'border/active/quaternary',
    text: 'text/static/primary',
    icon: 'icon/static/primary',
    spinner: 'light',
    elevation: 'hard/down/small',
  },
  secondary: {
    border: 'border/active/tertiary',
    text: 'text/active/primary',
    icon: 'icon/active/primary',
    spinner: 'dark',
  },
  tertiary: {
    background: 'fill/active/secondary',
    border: 'border/neutral/secondary',
    text: 'text/active/primary',
    icon: 'icon/active/primary',
    spinner: 'dark',
    elevation: 'hard/down/small',
  },
  light: {
    background: 'fill/static/primary',
    border: 'border/active/secondary',
    text: 'text/static/secondary',
    icon: 'icon/active/primary',
    spinner: 'dark',
    elevation: 'hard/down/small',
  },
  dark: {
    background: 'fill/static/secondary',
    border: 'border/active/tertiary',
    text: 'text/static/primary',
    icon: 'icon/static/primary',
    spinner: 'light',
    elevation: 'hard/down/small',
  },
  link: { text: 'text/active/primary', icon: 'icon/active/primary', spinner: 'dark' },
};

function background({ type, disabled, loading }: ButtonState, isRound: boolean) {
  if (type === 'link') return loading ? 'fill/hover/secondaryBlack' : undefined;
  if (type === 'secondary') return isRound ? 'fill/neutral/secondary' : undefined;
  return disabled ? 'fill/inactive/primary' : looks[type].background;
}

function border({ type, disabled }: ButtonState, isRound: boolean) {
  if (disabled) return 'border/active/secondary';
  return isRound && type === 'secondary' ? 'border/active/primary' : looks[type].border;
}

/** What a button gives its surface. An icon-only button is round. */
export const surfaceTokens = (button: ButtonState, isRound = false) => ({
  backgroundColor: () => background(button, isRound),
  borderColor: () => border(button, isRound),
  elevation: ({ pressed }: InteractionState) =>
    button.disabled || pressed ? undefined : looks[button.type].elevation,
  foregroundColor: DefaultSurfaceForeground,
});

export function useButtonTextColor(): ColorToken {
  const { type, disabled } = useButton();
  return disabled ? 'text/inactive/primary' : looks[type].text;
}

/** Resolved, as a vector icon takes it. */
export function useButtonIconColor() {
  const { type, disabled } = useButton();
  return useTessel().color(disabled ? 'icon/inactive/primary' : looks[type].icon);
}

export const useButtonSpinnerColor = () => looks[useButton().type].spinner;
