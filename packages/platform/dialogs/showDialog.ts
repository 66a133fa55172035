import { Alert, type AlertButton } from 'react-native';

export interface SystemDialog {
  title: string;
  message?: string;
  /** One that only closes the dialog, unless given. */
  buttons?: AlertButton[];
  /** Whether a touch outside, or going back, closes it. */
  isCancelable?: boolean;
  /** Closed in that way, without one of the buttons. */
  onDismiss?: () => void;
}

/** A dialog of the system, above everything that the app draws. */
export const showDialog = ({
  title,
  message,
  buttons,
  isCancelable = false,
  onDismiss,
}: SystemDialog) => Alert.alert(title, message, buttons, { cancelable: isCancelable, onDismiss });
