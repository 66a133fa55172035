import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Asks again when the agent comes back, as from the page that an outage has opened. */
export function useRetryOnFocus(hasFailed: boolean, retry: () => void) {
  const retryFailed = useEffectEvent(() => {
    if (hasFailed) retry();
  });
  useFocusEffect(useCallback(() => retryFailed(), []));
}
