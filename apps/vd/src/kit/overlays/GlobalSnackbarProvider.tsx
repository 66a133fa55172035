import { announce } from '@platform/screen-reader/announce';
import { SnackbarDuration } from '@vd/base/constants/limits';
import { useValue } from '@vd/base/hooks/useValue';
import {
  type GlobalSnackbar,
  globalSnackbarContext,
  type SnackbarRequest,
} from '@vd/base/overlays/globalSnackbarContext';
import type { PropsWithChildren } from 'react';
import { FloatingSnackbar } from './FloatingSnackbar';
import { Layer } from './Layer';
import { useShown } from './useShown';

/** Tells the agent a short result, with an action if there is one. */
export function GlobalSnackbarProvider({ children }: PropsWithChildren) {
  const snackbar = useShown<SnackbarRequest>();
  const value = useValue<GlobalSnackbar>({
    show(request) {
      const { message, duration } = request;
      snackbar.show(request, duration || SnackbarDuration.DurationShort);
      if (typeof message === 'string') announce(message);
    },
    close: snackbar.close,
    DURATIONS: SnackbarDuration,
  });

  return (
    <globalSnackbarContext.Provider value={value}>
      {children}
      <Layer shown={snackbar}>
        {({ message, actionText, onActionPress }) => (
          <FloatingSnackbar
            id="global-snackbar"
            visible
            message={message}
            actionText={actionText}
            onActionPress={() => {
              snackbar.close();
              onActionPress?.();
            }}
          />
        )}
      </Layer>
    </globalSnackbarContext.Provider>
  );
}
