import type { ColorToken } from '@tessel/theme';
import type { BadgeState } from './BadgeProvider';
import { type BadgeSmallColor, useBadgeSmall } from './BadgeSmallProvider';

type Look = { background?: ColorToken; border?: ColorToken; text: ColorToken };

const looks: Record<BadgeState['type'], Record<BadgeSmallColor | 'inactive', Look>> = {
  primary: {
    neutral: { background: 'fill/neutral/tertiary', text: 'text/active/secondary' },
    lightNeutral: { background: 'fill/neutral/primary', text: 'text/active/secondary' },
    green: { background: 'fill/success/primary', text: 'text/active/tertiary' },
    lightGreen: { background: 'fill/success/secondary', text: 'text/success/tertiary' },
    red: { background: 'fill/error/primary', text: 'text/active/tertiary' },
    lightRed: { background: 'fill/active/secondary', text: 'text/error/tertiary' },
    orange: { background: 'fill/warning/primary', text: 'text/active/tertiary' },
    lightOrange: { background: 'fill/warning/secondary', text: 'text/warning/tertiary' },
    teal: { background: 'fill/brand/teal', text: 'text/active/tertiary' },
    lightTeal: { background: 'fill/brand/lightteal', text: 'text/inactive/primary' },
    inactive: { background: 'fill/inactive/primary', text: 'text/inactive/primary' },
  },
  secondary: {
    neutral: { border: 'border/active/primary', text: 'text/active/secondary' },
    lightNeutral: { text: 'text/active/secondary' },
    green: { border: 'border/success/tertiary', text: 'text/success/tertiary' },
    lightGreen: { text: 'text/success/tertiary' },
    red: { border: 'border/error/tertiary', text: 'text/error/tertiary' },
    lightRed: { text: 'text/error/tertiary' },
    orange: { border: 'border/warning/tertiary', text: 'text/warning/tertiary' },
    lightOrange: { text: 'text/warning/tertiary' },
    teal: { border: 'border/brand/teal', text: 'text/brand/teal' },
    lightTeal: { text: 'text/inactive/primary' },
    inactive: { border: 'border/inactive/primary', text: 'text/inactive/primary' },
  },
};

function useLook() {
  const { type, color, inactivated } = useBadgeSmall();
  return looks[type][inactivated ? 'inactive' : color];
}

export const useBadgeSmallBackgroundColor = () => useLook().background;
export const useBadgeSmallBorderColor = () => useLook().border;
export const useBadgeSmallTextColor = () => useLook().text;
