import {
  alertDialogContext,
  globalSnackbarContext,
  mediaModalContext,
  menuContext,
  tooltipContext,
} from '@vd/shell/providers/contexts';
import { type Context, useContext } from 'react';

/** Outside its provider an overlay does nothing; a provider that supplies none is a mistake. */
const overlay =
  <Overlay>(context: Context<Overlay>, mistake: string) =>
  () => {
    const value = useContext(context);
    if (!value) throw new Error(mistake);
    return value;
  };

export const useMenu = () => useContext(menuContext);

export const useGlobalSnackbar = overlay(
  globalSnackbarContext,
  'useGlobalSnackbar must be used within a GlobalSnackbarProvider.',
);

export const useAlertDialog = overlay(
  alertDialogContext,
  'useAlertDialog must be used within a AlertDialogProvider.',
);

export const useTooltip = overlay(
  tooltipContext,
  'useTooltip  must be used within a tooltipContext',
);

export const useMediaScreenModal = overlay(
  mediaModalContext,
  'useMediaScreenModal must be used within a mediaModalContext.Provider.',
);
