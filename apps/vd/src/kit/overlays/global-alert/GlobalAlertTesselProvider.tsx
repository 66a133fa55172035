import { announce } from '@platform/screen-reader/announce';
import { useValue } from '@vd/base/hooks/useValue';
import {
  type GlobalAlert,
  type GlobalAlertData,
  globalAlertTessel,
} from '@vd/base/overlays/globalAlertTessel';
import { lazy, type PropsWithChildren } from 'react';
import { Layer } from '../Layer';
import { useShown } from '../useShown';

/** In milliseconds. */
const usualDelay = 4000;

const GlobalAlertView = lazy(async () => ({
  default: (await import('./GlobalAlertView')).GlobalAlertView,
}));

/** Floats a notice above every screen, which goes by itself or waits for an answer. */
export function GlobalAlertTesselProvider({ children }: PropsWithChildren) {
  const alert = useShown<GlobalAlertData>();
  const value = useValue<GlobalAlert>({
    show: (data) => {
      const { autoHide = true, delay, heading, description } = data;
      alert.show(data, autoHide ? delay || usualDelay : undefined);
      announce(heading, description);
    },
    close: alert.close,
  });

  return (
    <globalAlertTessel.Provider value={value}>
      {children}
      <Layer shown={alert}>{(data) => <GlobalAlertView {...data} close={alert.close} />}</Layer>
    </globalAlertTessel.Provider>
  );
}
