import type { AlertData } from '@core/notices/FloatingAlert';
import { announce } from '@platform/screen-reader/announce';
import { useValue } from '@vd/base/hooks/useValue';
import { type GlobalAlert, globalAlertTessel } from '@vd/base/overlays/globalAlertTessel';
import { lazy, type PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '../Layer';
import { useShown } from '../useShown';

/** In milliseconds. */
const usualDelay = 4000;

const FloatingAlert = lazy(async () => ({
  default: (await import('@core/notices/FloatingAlert')).FloatingAlert,
}));

/** Floats a notice above every screen, which goes by itself or waits for an answer. */
export function GlobalAlertTesselProvider({ children }: PropsWithChildren) {
  const { bottom } = useSafeAreaInsets();
  const alert = useShown<AlertData>();
  const value = useValue<GlobalAlert>({
    show: (data) => {
      const { autoHide = true, delay, heading, description } = data;
      announce(heading, description);
      return alert.show(data, autoHide ? delay || usualDelay : undefined);
    },
    close: alert.close,
  });

  return (
    <globalAlertTessel.Provider value={value}>
      {children}
      <Layer shown={alert}>
        {(data) => <FloatingAlert {...data} hide={alert.close} marginBottom={bottom} />}
      </Layer>
    </globalAlertTessel.Provider>
  );
}
