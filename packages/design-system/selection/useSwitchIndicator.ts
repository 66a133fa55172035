import type { SpinnerType } from '@tessel/spinner';
import { type ColorToken, useTessel } from '@tessel/theme';

type Look = {
  knobColor: ColorToken;
  knobBorderColor: ColorToken;
  knobIconColor: ColorToken;
  /** While it is off, and while it is on. */
  trackColors: [ColorToken, ColorToken];
  trackBorderColors: [ColorToken, ColorToken];
  trackBorderWidth: number;
};

const enabledLook: Look = {
  knobColor: 'fill/neutral/secondary',
  knobBorderColor: 'border/active/secondary',
  knobIconColor: 'icon/success/primary',
  trackColors: ['fill/neutral/tertiary', 'fill/brand/green'],
  trackBorderColors: ['border/inactive/primary', 'border/success/primary'],
  trackBorderWidth: 0,
};

const trackDisabledColor: ColorToken = 'fill/inactive/primary';

const disabledLook: Look = {
  knobColor: 'fill/inactive/primary',
  knobBorderColor: 'border/inactive/primary',
  knobIconColor: 'icon/inactive/primary',
  trackColors: [trackDisabledColor, trackDisabledColor],
  trackBorderColors: ['border/inactive/primary', 'border/inactive/primary'],
  trackBorderWidth: 1,
};

/** How a switch is drawn. The track's colours are resolved for the animation between them. */
export function useSwitchIndicator(disabled: boolean, checked = false) {
  const { color } = useTessel();
  const { trackColors, trackBorderColors, ...look } = disabled ? disabledLook : enabledLook;
  const spinnerColor: SpinnerType = checked ? 'green' : 'dark';
  return {
    ...look,
    spinnerColor,
    trackColors: trackColors.map((token) => color(token)),
    trackBorderColors: trackBorderColors.map((token) => color(token)),
  };
}
