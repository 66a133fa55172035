import { announce } from '@platform/screen-reader/announce';
import { useValue } from '@vd/base/hooks/useValue';
import {
  type GlobalToast,
  globalToastContext,
  type ToastRequest,
} from '@vd/base/overlays/globalToastContext';
import { Toast } from '@vd/kit/Toast';
import type { PropsWithChildren } from 'react';
import { Layer } from '../Layer';
import { useShown } from '../useShown';

/** In milliseconds. */
const usualTimeout = 5000;

/** Tells the agent a short result that asks for nothing. */
export function GlobalToastProvider({ children }: PropsWithChildren) {
  const toast = useShown<ToastRequest>();
  const value = useValue<GlobalToast>({
    show(request) {
      toast.show(request, request.timeout || usualTimeout);
      announce(request.message);
    },
    close: toast.close,
  });

  return (
    <globalToastContext.Provider value={value}>
      {children}
      <Layer shown={toast}>{(request) => <Toast visible {...request} />}</Layer>
    </globalToastContext.Provider>
  );
}
