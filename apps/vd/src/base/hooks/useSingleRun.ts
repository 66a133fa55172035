import { useCallback, useRef } from 'react';

/** For what costs credits: it runs once at a time, however often it is pressed. */
export function useSingleRun() {
  const isRunning = useRef(false);
  return useCallback(async (run: () => unknown) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await run();
    } finally {
      isRunning.current = false;
    }
  }, []);
}
