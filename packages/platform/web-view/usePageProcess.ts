import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

/**
 * Numbers the processes of a web page. A phone that is short of memory ends them, mostly while the agent
 * is in another app, and leaves an empty page: it begins anew when the agent is back, by itself or by `onLost`.
 */
export function usePageProcess(onLost?: () => void) {
  const [process, setProcess] = useState(0);
  const [isOver, setOver] = useState(false);

  const restart = useEffectEvent(() => (onLost ? onLost() : setProcess((last) => last + 1)));
  useEffect(() => {
    if (!isOver) return;
    const begin = (state: string) => {
      if (state !== 'active') return;
      setOver(false);
      restart();
    };
    const subscription = AppState.addEventListener('change', begin);
    begin(AppState.currentState);
    return () => subscription.remove();
  }, [isOver]);

  return { process, end: () => setOver(true) };
}
