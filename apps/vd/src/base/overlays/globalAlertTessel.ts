import type { AlertData } from '@core/notices/FloatingAlert';
import { NOOP } from '@vd/base/constants/defaults';
import { createContext } from 'react';

export interface GlobalAlert {
  /** Takes the place of an alert that still shows. Returns how to close this one alone. */
  show(alert: AlertData): () => void;
  close(): void;
}

export const globalAlertTessel = createContext<GlobalAlert>({ show: () => NOOP, close: NOOP });
