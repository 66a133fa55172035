import { BaseBorderRadii } from './BaseBorderRadii';
import { BaseBreakpoints } from './BaseBreakpoints';
import { BaseColors } from './BaseColors';
import { BaseElevation } from './BaseElevation';
import { BaseGradients } from './BaseGradients';
import { BaseSpacing } from './BaseSpacing';
import { BaseTypography } from './BaseTypography';
import { DarkColors } from './DarkColors';
import { HighContrastColors } from './HighContrastColors';
import type { RadiusName } from './tokens';

const round = (borderRadius: RadiusName) => ({ borderRadius });
const radii = <Part extends string>(parts: Record<Part, RadiusName>) => parts;

export const BaseTheme = {
  colors: BaseColors,
  gradients: BaseGradients,
  typography: BaseTypography,
  dimension: { spacing: BaseSpacing, breakpoint: BaseBreakpoints },
  shape: { borderRadius: BaseBorderRadii },
  elevation: BaseElevation,
  buttons: round('full'),
  alerts: round('medium'),
  card: round('medium'),
  chips: round('small-medium'),
  toast: round('medium'),
  placeholder: round('full'),
  popover: round('medium'),
  calendar: round('medium'),
  tabContainer: round('medium'),
  tabControl: round('small-medium'),
  forms: round('medium'),
  accordion: round('small'),
  avatar: radii({ borderRadius: 'small', roundBorderRadius: 'full', badgeBorderRadius: 'full' }),
  badge: round('small'),
  banner: round('small'),
  counter: round('full'),
  image: round('small-medium'),
  otpInput: round('medium'),
  segment: radii({
    containerBorderRadius: 'medium',
    itemBorderRadius: 'small',
    indicatorBorderRadius: 'small-medium',
  }),
  selectionControls: radii({ chipsBorderRadius: 'small', checkboxBorderRadius: 'full' }),
  stepper: round('medium'),
  table: round('small'),
  selectionTile: round('medium'),
  bottomSheet: round('medium'),
  charts: round('medium'),
};

export type Theme = typeof BaseTheme;

export const DarkTheme: Theme = { ...BaseTheme, colors: DarkColors };
export const HighContrastTheme: Theme = { ...BaseTheme, colors: HighContrastColors };

export const DefaultOption = {
  theme: { light: BaseTheme, dark: DarkTheme, highContrast: HighContrastTheme },
};
