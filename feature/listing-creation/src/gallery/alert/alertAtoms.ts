import type { AlertColor } from '@tessel/alert';
import type { ButtonType } from '@tessel/button';
import { atom } from 'jotai';
import type { ReactElement } from 'react';
import { flowAtom } from '../../core/flowAtom';

export interface AlertCta {
  /** What the button shows; of a round one, what a screen reader says. */
  label?: string;
  icon?: ReactElement;
  onClick: () => void;
  variant?: ButtonType;
  /** For a button with nothing but an icon. */
  rounded?: boolean;
}

export interface AlertData {
  color: AlertColor;
  heading?: string;
  description: string;
  ctas?: AlertCta[];
  /** Leaves room for the actions below the step. */
  offsetBottomNav?: boolean;
  showPrefixIcon?: boolean;
  dismissable?: boolean;
  autoHide?: boolean;
  /** Milliseconds. */
  delay?: number;
  /** The agent has closed the message; it did not go away by itself. */
  onClose?: () => void;
}

const shownAtom = flowAtom<AlertData | null>(null);

export const alertAtom = atom((get) => get(shownAtom));

/** Hides the message, or only this one, if it still shows. */
export const hideAlertAtom = atom(null, (get, set, alert?: AlertData) => {
  if (!alert || get(shownAtom) === alert) set(shownAtom, null);
});

/** Shows a message in place of the one before. */
export const showAlertAtom = atom(null, (_get, set, data: AlertData) => {
  const { autoHide = true, delay = 4000 } = data;
  const alert = { dismissable: true, showPrefixIcon: true, ...data, autoHide, delay };
  set(shownAtom, alert);
  if (autoHide) setTimeout(() => set(hideAlertAtom, alert), delay);
});
