import { FloatingAlert } from '@core/notices/FloatingAlert';
import { useAtomValue, useSetAtom } from 'jotai';
import { alertAtom, hideAlertAtom } from './alertAtoms';

/** The message of the moment, over the bottom of the screen. */
export function GlobalAlert() {
  const alert = useAtomValue(alertAtom);
  const hide = useSetAtom(hideAlertAtom);
  return alert && <FloatingAlert {...alert} hide={() => hide(alert)} />;
}
