import { NOOP } from '@vd/base/constants/defaults';
import { createContext, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ToastRequest {
  message: string;
  /** Stands before the message. */
  icon?: ReactElement;
  /** Stands above the tab bar. */
  offsetBottomNav?: boolean;
  style?: StyleProp<ViewStyle>;
  /** In milliseconds. */
  timeout?: number;
}

export interface GlobalToast {
  /** Takes the place of a toast that still shows. */
  show(request: ToastRequest): void;
  close(): void;
}

export const globalToastContext = createContext<GlobalToast>({ show: NOOP, close: NOOP });
