import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';

/** Says that a listing is live, whichever screen has published it. */
export const SuccessNotice = observer(() => {
  const { showNotificationAlert } = useStore().appState;
  const { formatMessage } = useLocalize();
  const { tell } = useOutcomes();
  useSuccessAlertInterval();

  const tellPublished = useEffectEvent(() => tell(formatMessage({ id: 'listings.published' })));
  useEffect(() => {
    if (showNotificationAlert) tellPublished();
  }, [showNotificationAlert]);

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
