import type { AlertData as FloatingAlertData } from '@core/notices/FloatingAlert';
import { atom } from 'jotai';
import { flowAtom } from '../base/flowAtom';

export type AlertData = FloatingAlertData & { description: string };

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
  const alert = { ...data, autoHide, delay };
  set(hideAlertAtom);
  const timer = autoHide ? setTimeout(() => set(hideAlertAtom, alert), delay) : undefined;
  set(shownAtom, { alert, timer });
});
