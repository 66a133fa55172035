import { useAppStateUtils } from '@core/lifecycle';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls back whenever the agent comes to the screen: at first, from another one, or back to the app. */
export function useVisit(onVisit: () => void) {
  const isFocused = useIsFocused();
  const visit = useEffectEvent(onVisit);
  useEffect(() => {
    if (isFocused) visit();
  }, [isFocused]);
  useAppStateUtils(() => {
    if (isFocused) visit();
  });
}
