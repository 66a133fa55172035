import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useStore } from './useStore';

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
