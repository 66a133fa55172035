/*
 * Maps the colour of an alert to the tokens and the default icon that its parts use. `lookOf` is
 * the one way into the table; the hooks combine it with the colour from context, so they throw
 * outside an alert, as `useAlert` does.
 */
import {
  BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
  CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline,
  ErrorWarningAlertOutline,
  InfoCircleTooltipOutline,
  type TesselIcon,
} from '@tessel/icons';
import type { ColorToken, ElevationToken } from '@tessel/theme';
import { type AlertColor, useAlert } from './AlertContextProvider';

type Look = {
  background: ColorToken;
  /**
   * When absent, the alert is drawn with a border width of 0 and the full padding.
   */
  border?: ColorToken;
  elevation?: ElevationToken;
  icon: ColorToken;
  text: ColorToken;
  defaultIcon: TesselIcon;
};

/**
 * Serves both as the look without a colour and as the base that light, dark and gray are spread
 * from, so a change here reaches all four.
 */
const plain: Look = {
  background: 'fill/neutral/tertiary',
  icon: 'icon/active/primary',
  text: 'text/active/primary',
  defaultIcon: InfoCircleTooltipOutline,
};

/**
 * The `Record` type makes the compiler ask for an entry here when a colour is added to
 * `AlertColor`.
 */
const looks: Record<AlertColor, Look> = {
  light: {
    ...plain,
    background: 'fill/neutral/secondary',
    border: 'border/active/primary',
    elevation: 'soft/down/small',
  },
  dark: {
    ...plain,
    background: 'fill/neutral/quaternary',
    icon: 'icon/active/tertiary',
    text: 'text/active/tertiary',
  },
  orange: {
    background: 'fill/warning/secondary',
    icon: 'icon/warning/tertiary',
    text: 'text/warning/tertiary',
    defaultIcon: BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
  },
  red: {
    background: 'fill/error/secondary',
    icon: 'icon/error/primary',
    text: 'text/error/primary',
    defaultIcon: ErrorWarningAlertOutline,
  },
  green: {
    background: 'fill/success/secondary',
    icon: 'icon/success/tertiary',
    text: 'text/success/tertiary',
    defaultIcon: CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline,
  },
  gray: { ...plain, border: 'border/active/primary' },
};

/** A colour that comes from data may be any text. */
export const lookOf = (color?: AlertColor): Look => (color ? looks[color] : undefined) ?? plain;

export const useAlertIconColor = () => lookOf(useAlert()).icon;
export const useAlertTextColor = () => lookOf(useAlert()).text;

/** The close button's cross stays dark on tinted alerts. */
export const iconColor = (color?: AlertColor): ColorToken =>
  color === 'dark' ? 'icon/active/tertiary' : 'icon/active/primary';
