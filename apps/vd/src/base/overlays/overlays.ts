import { AgentScope } from '@core/lifecycle';
import { NavigationContext } from '@react-navigation/native';
import { type Context, useContext, useMemo } from 'react';
import { type AlertDialog, alertDialogContext } from './alertDialogContext';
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

const useAlertDialogs = overlay(
  alertDialogContext,
  'useAlertDialog must be used within a AlertDialogProvider.',
);

/**
 * Asks the agent something, or tells it. A question goes with its agent, and as soon as another screen than
 * the one that asks is open: nobody may answer what somebody else was asked.
 */
export function useAlertDialog(): AlertDialog {
  const { show, close } = useAlertDialogs();
  const navigation = useContext(NavigationContext);
  return useMemo(
    () => ({
      close,
      show(request) {
        const closeIt = show(request);
        const isQuestion = (request.buttons?.length ?? 0) > 1;
        const end = () => {
          closeIt();
          for (const forget of followed) forget?.();
        };
        const followed = isQuestion
          ? [
              AgentScope.add(end),
              navigation?.addListener('blur', end),
              // A notification replaces all screens at once: then none of them is blurred.
              navigation?.addListener('beforeRemove', end),
            ]
          : [];
        return end;
      },
    }),
    [show, close, navigation],
  );
}

export const useTooltip = overlay(
  tooltipContext,
  'useTooltip  must be used within a tooltipContext',
);

export const useMediaScreenModal = overlay(
  mediaModalContext,
  'useMediaScreenModal must be used within a mediaModalContext.Provider.',
);
