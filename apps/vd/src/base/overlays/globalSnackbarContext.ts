import { NOOP } from '@vd/base/constants/defaults';
import { SnackbarDuration } from '@vd/base/constants/limits';
import { createContext, type ReactNode } from 'react';

export interface SnackbarRequest {
  message: string | (() => ReactNode);
  actionText?: string;
  onActionPress?: () => void;
  /** In milliseconds. */
  duration?: number;
}

export interface GlobalSnackbar {
  /** Takes the place of a snackbar that still shows. */
  show(request: SnackbarRequest): void;
  close(): void;
  DURATIONS: typeof SnackbarDuration;
}

export const globalSnackbarContext = createContext<GlobalSnackbar>({
  show: NOOP,
  close: NOOP,
  DURATIONS: SnackbarDuration,
});
