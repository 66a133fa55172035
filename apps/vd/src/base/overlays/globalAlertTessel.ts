import type { AlertColor } from '@tessel/alert';
import type { ButtonType } from '@tessel/button';
import { NOOP } from '@vd/base/constants/defaults';
import { createContext, type ReactElement } from 'react';

export interface GlobalAlertCta {
  /** What the button shows; of a round one, what a screen reader says. */
  label?: string;
  icon?: ReactElement;
  onClick?: () => void;
  variant?: ButtonType;
  /** A round button that holds the icon alone. */
  rounded?: boolean;
}

export interface GlobalAlertData {
  color?: AlertColor;
  heading?: string;
  description?: string;
  ctas?: GlobalAlertCta[];
  /** Stands above the tab bar. */
  offsetBottomNav?: boolean;
  showPrefixIcon?: boolean;
  dismissable?: boolean;
  /** The agent has pressed the close button. */
  onClose?: () => void;
  /** Stays until it is closed when false. */
  autoHide?: boolean;
  /** In milliseconds. */
  delay?: number;
}

export interface GlobalAlert {
  /** Takes the place of an alert that still shows. */
  show(alert: GlobalAlertData): void;
  close(): void;
}

export const globalAlertTessel = createContext<GlobalAlert>({ show: NOOP, close: NOOP });
