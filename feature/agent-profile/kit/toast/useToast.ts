import { useSetAtom } from 'jotai';
import { useMemo } from 'react';
import { addToastAtom, clearToastsAtom, removeToastAtom, type Toast } from './toastAtoms';

type ToastOptions = Pick<Toast, 'title'> & Partial<Omit<Toast, 'id'>>;

let toasts = 0;

/** Tells the agent how something went, over whichever screen of the feature is in front. */
export function useToast() {
  const add = useSetAtom(addToastAtom);
  const dismissAlert = useSetAtom(removeToastAtom);
  const dismissAll = useSetAtom(clearToastsAtom);

  return useMemo(() => {
    const showAs = (usualType: Toast['type']) => (options: ToastOptions) => {
      toasts += 1;
      const id = `alert-${toasts}-${Date.now()}`;
      add({
        ...options,
        id,
        type: options.type ?? usualType,
        duration: options.duration || 4000,
      });
      return id;
    };
    return {
      showAlert: showAs('dark'),
      showSuccess: showAs('dark'),
      showError: showAs('red'),
      showWarning: showAs('orange'),
      showInfo: showAs('light'),
      dismissAlert,
      dismissAll,
    };
  }, [add, dismissAlert, dismissAll]);
}
