import type { ColorToken } from '@tessel/theme';
import { type BadgeColor, useBadge } from './BadgeProvider';

type Look = { background?: ColorToken; border: ColorToken; text: ColorToken; icon: ColorToken };

const filled: Record<BadgeColor, Look> = {
  neutral: {
    background: 'fill/neutral/primary',
    border: 'border/active/primary',
    text: 'text/active/secondary',
    icon: 'icon/active/secondary',
  },
  red: {
    background: 'fill/error/secondary',
    border: 'border/error/primary',
    text: 'text/error/primary',
    icon: 'icon/error/tertiary',
  },
  orange: {
    background: 'fill/warning/secondary',
    border: 'border/warning/primary',
    text: 'text/warning/tertiary',
    icon: 'icon/warning/tertiary',
  },
  green: {
    background: 'fill/success/secondary',
    border: 'border/success/primary',
    text: 'text/success/tertiary',
    icon: 'icon/success/tertiary',
  },
  teal: {
    background: 'fill/brand/teal',
    border: 'border/brand/teal',
    text: 'text/active/tertiary',
    icon: 'icon/active/tertiary',
  },
};

const inactive: Look = {
  background: 'fill/inactive/primary',
  border: 'border/inactive/primary',
  text: 'text/inactive/primary',
  icon: 'icon/inactive/primary',
};

const outlined = (look: Look, own?: Partial<Look>): Look => ({
  ...look,
  background: undefined,
  ...own,
});

const looks = {
  primary: { ...filled, inactive },
  secondary: {
    neutral: outlined(filled.neutral),
    red: outlined(filled.red, { border: 'border/error/tertiary' }),
    orange: outlined(filled.orange, { border: 'border/warning/tertiary' }),
    green: outlined(filled.green, { border: 'border/success/tertiary' }),
    teal: outlined(filled.teal, { text: 'text/brand/teal', icon: 'icon/brand/teal' }),
    inactive: outlined(inactive),
  },
};

function useLook() {
  const { type, color, inactivated } = useBadge();
  return looks[type][inactivated ? 'inactive' : color];
}

export const useBadgeBackgroundColor = () => useLook().background;
export const useBadgeBorderColor = () => useLook().border;
export const useBadgeTextColor = () => useLook().text;
export const useBadgeIconColor = () => useLook().icon;
