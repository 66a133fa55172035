import { agentAtom } from '@core/usecase';
import type { AlertProps } from '@tessel/alert';
import { atom } from 'jotai';

export interface Toast {
  id: string;
  type: AlertProps['color'];
  title: string;
  message?: string;
  /** Milliseconds until it leaves by itself. */
  duration: number;
  /** Off for one that stays until it is closed. */
  autoDismiss?: boolean;
}

/** The one on show, and those that wait for it to leave. */
const toastsAtom = agentAtom<readonly Toast[]>([]);

export const addToastAtom = atom(null, (get, set, toast: Toast) =>
  set(toastsAtom, [...get(toastsAtom), toast]),
);
export const removeToastAtom = atom(null, (get, set, id: string) =>
  set(
    toastsAtom,
    get(toastsAtom).filter((toast) => toast.id !== id),
  ),
);
export const clearToastsAtom = atom(null, (_, set) => set(toastsAtom, []));

export const displayedToastAtom = atom((get) => get(toastsAtom)[0]);

/** A newer toast makes the one on show leave. */
export const isTransitioningAtom = atom((get) => get(toastsAtom).length > 1);

/** The newest follows. What came in between is out of date. */
export const transitionCompleteAtom = atom(null, (get, set) =>
  set(toastsAtom, get(toastsAtom).slice(1).slice(-1)),
);
