import { NOOP } from '@vd/base/constants/defaults';
import { createContext, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface AlertDialogButton {
  text: string;
  onPress?: () => void;
  /** Ignores a second press that follows at once. */
  withThrottle?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

export interface AlertDialogRequest {
  title?: string;
  description?: string | (() => ReactNode);
  subDescription?: string | (() => ReactNode);
  buttons?: AlertDialogButton[];
  configs?: {
    title?: { textStyle?: StyleProp<TextStyle> };
    /** What matches `pattern` is shown in bold. */
    description?: { isWarningIconVisible?: boolean; pattern?: RegExp };
    buttons?: { isColum?: boolean; isReverse?: boolean; isNotUppercase?: boolean };
  };
}

export interface AlertDialog {
  /** Returns how to close it, and no later one. */
  show(request: AlertDialogRequest): () => void;
  close(): void;
}

export const alertDialogContext = createContext<AlertDialog>({
  show: () => NOOP,
  close: NOOP,
});
