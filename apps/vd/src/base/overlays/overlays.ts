import { type Context, useContext } from 'react';
import { alertDialogContext } from './alertDialogContext';
import { feedbackContext } from './feedbackContext';
import { forceUpdateContext } from './forceUpdateContext';
import { fullScreenLoadingContext } from './fullScreenLoadingContext';
import { globalAlertTessel } from './globalAlertTessel';
import { globalSnackbarContext } from './globalSnackbarContext';
import { globalToastContext } from './globalToastContext';
import { mediaModalContext } from './mediaModalContext';
import { menuContext } from './menuContext';
import { tooltipContext } from './tooltipContext';

/** Outside its provider an overlay does nothing; a provider that supplies none is a mistake. */
const overlay =
  <Overlay>(context: Context<Overlay>, mistake: string) =>
  () => {
    const value = useContext(context);
    if (!value) throw new Error(mistake);
    return value;
  };

export const useMenu = () => useContext(menuContext);
export const useGlobalAlertTessel = () => useContext(globalAlertTessel);
export const useFullScreenLoading = () => useContext(fullScreenLoadingContext);

export const useGlobalSnackbar = overlay(
  globalSnackbarContext,
  'useGlobalSnackbar must be used within a GlobalSnackbarProvider.',
);

export const useGlobalToast = overlay(
  globalToastContext,
  'useGlobalToast must be used within a GlobalToastProvider.',
);

export const useFeedback = overlay(
  feedbackContext,
  'useFeedback must be used within a FeedbackProvider.',
);

export const useForceUpdateScreen = overlay(
  forceUpdateContext,
  'useForceUpdateScreen must be used within a ForceUpdateProvider.',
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
