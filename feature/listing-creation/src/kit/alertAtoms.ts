import type { AlertColor } from '@tessel/alert';
import type { ButtonType } from '@tessel/button';
import { atom } from 'jotai';
import type { ReactElement } from 'react';
import { flowAtom } from '../base/flowAtom';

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

const shownAtom = flowAtom<{ alert: AlertData; timer?: ReturnType<typeof setTimeout> } | null>(
  null,
);

export const alertAtom = atom((get) => get(shownAtom)?.alert ?? null);

/** Hides the message, or only this one, if it still shows. */
export const hideAlertAtom = atom(null, (get, set, alert?: AlertData) => {
  const shown = get(shownAtom);
  if (!shown || (alert && shown.alert !== alert)) return;
  clearTimeout(shown.timer);
  set(shownAtom, null);
});

/** Shows a message in place of the one before. */
export const showAlertAtom = atom(null, (_get, set, data: AlertData) => {
  const { autoHide = true, delay = 4000 } = data;
  const alert = { dismissable: true, showPrefixIcon: true, ...data, autoHide, delay };
  set(hideAlertAtom);
  const timer = autoHide ? setTimeout(() => set(hideAlertAtom, alert), delay) : undefined;
  set(shownAtom, { alert, timer });
});
