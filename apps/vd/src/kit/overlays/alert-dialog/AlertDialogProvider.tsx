import { useValue } from '@vd/base/hooks/useValue';
import {
  type AlertDialog,
  type AlertDialogRequest,
  alertDialogContext,
} from '@vd/base/overlays/alertDialogContext';
import type { PropsWithChildren } from 'react';
import { Keyboard } from 'react-native';
import { Layer } from '../Layer';
import { useShown } from '../useShown';
import { AlertDialogView } from './AlertDialogView';

/** Asks the agent something that has to be answered first. */
export function AlertDialogProvider({ children }: PropsWithChildren) {
  const dialog = useShown<AlertDialogRequest>();
  const value = useValue<AlertDialog>({
    show: (request) => {
      Keyboard.dismiss(); // it would cover the buttons
      return dialog.show(request);
    },
    close: dialog.close,
  });

  return (
    <alertDialogContext.Provider value={value}>
      <Layer shown={dialog} over={children}>
        {(request) => <AlertDialogView request={request} close={dialog.close} />}
      </Layer>
    </alertDialogContext.Provider>
  );
}
