export { Alert, type AlertProps } from './Alert';
export type { AlertColor } from './AlertContextProvider';
export { useAlertIconColor, useAlertTextColor } from './alertColors';
