import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  ErrorWarningAlertFill,
  InfoCircleTooltipFill,
  MinusCircleRemoveFill,
  type TesselIcon,
} from '@tessel/icons';
import type { ColorToken } from '@tessel/theme';

export type BannerVariant = 'informational' | 'success' | 'warning' | 'error';

type Look = {
  backgroundColor: ColorToken;
  textColor: ColorToken;
  iconColor: ColorToken;
  iconSvg: TesselIcon;
};

const looks: Record<BannerVariant, Look> = {
  informational: {
    backgroundColor: 'fill/neutral/primary',
    textColor: 'text/active/primary',
    iconColor: 'icon/active/primary',
    iconSvg: InfoCircleTooltipFill,
  },
  success: {
    backgroundColor: 'fill/success/secondary',
    textColor: 'text/success/tertiary',
    iconColor: 'icon/success/tertiary',
    iconSvg: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  },
  warning: {
    backgroundColor: 'fill/warning/secondary',
    textColor: 'text/warning/primary',
    iconColor: 'icon/warning/primary',
    iconSvg: MinusCircleRemoveFill,
  },
  error: {
    backgroundColor: 'fill/error/secondary',
    textColor: 'text/error/primary',
    iconColor: 'icon/error/primary',
    iconSvg: ErrorWarningAlertFill,
  },
};

/** A variant that comes from data may be any text. */
export const lookOf = (variant: BannerVariant = 'informational'): Look =>
  looks[variant] ?? looks.informational;
