import { tell } from '@core/notices/tell';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

/** Says that a listing is live, whichever screen has published it. */
export const SuccessNotice = observer(() => {
  const { showNotificationAlert } = useStore().appState;
  const { formatMessage } = useLocalize();
  useSuccessAlertInterval();

  useEffect(() => {
    if (!showNotificationAlert) return;
    tell({ text: formatMessage({ id: 'listings.published' }) });
  }, [showNotificationAlert, formatMessage]);

  return null;
});

/** In milliseconds. */
const timeOnScreen = 5000;

/** Takes the success alert away after a while. */
export function useSuccessAlertInterval() {
  const { appState } = useStore();
  useEffect(() => {
    let hiding: ReturnType<typeof setTimeout> | undefined;
    const stop = reaction(
      () => appState.showNotificationAlert,
      (isShown) => {
        clearTimeout(hiding);
        if (!isShown) return;
        hiding = setTimeout(() => {
          appState.showNotificationAlert = false;
        }, timeOnScreen);
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      clearTimeout(hiding);
    };
  }, [appState]);
}
