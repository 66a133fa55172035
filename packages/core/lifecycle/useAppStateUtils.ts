import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

const isAway = (state: string) => state === 'inactive' || state === 'background';

/** Calls back when the agent returns to the app, and when they leave it. */
export function useAppStateUtils(onForeground?: () => void, onBackground?: () => void) {
  const enter = useEffectEvent(() => onForeground?.());
  const leave = useEffectEvent(() => onBackground?.());
  useEffect(() => {
    let last: string = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (isAway(last) && next === 'active') enter();
      else if (last === 'active' && isAway(next)) leave();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
