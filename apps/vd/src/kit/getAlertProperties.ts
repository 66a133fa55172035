import type { ColorToken } from '@tessel/theme';

interface AlertProperties {
  /** Of the shell's icons. */
  iconName: 'ErrorIcon' | 'WarningIcon' | 'SuccessIcon' | 'InfoIcon';
  iconColor: ColorToken;
  textColor: ColorToken;
  backgroundColor: ColorToken;
}

const info = {
  iconName: 'InfoIcon',
  iconColor: 'icon/active/primary',
  textColor: 'text/active/primary',
} as const;

const alerts: Readonly<Record<string, AlertProperties>> = {
  error: {
    iconName: 'ErrorIcon',
    iconColor: 'icon/error/primary',
    textColor: 'text/error/primary',
    backgroundColor: 'fill/error/secondary',
  },
  warning: {
    iconName: 'WarningIcon',
    iconColor: 'icon/warning/primary',
    textColor: 'text/warning/primary',
    backgroundColor: 'fill/warning/secondary',
  },
  success: {
    iconName: 'SuccessIcon',
    iconColor: 'icon/success/primary',
    textColor: 'text/success/primary',
    backgroundColor: 'fill/success/secondary',
  },
  info: { ...info, backgroundColor: 'fill/active/secondary' },
};
const neutral: AlertProperties = { ...info, backgroundColor: 'fill/neutral/tertiary' };

/** How an alert of a kind looks. One of no known kind, "info-neutral" among them, is neutral. */
export const getAlertProperties = (kind = ''): AlertProperties => ({
  ...((Object.hasOwn(alerts, kind) && alerts[kind]) || neutral),
});
