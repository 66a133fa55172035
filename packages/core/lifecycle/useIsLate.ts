import { useEffect, useState } from 'react';

/** In milliseconds. Who has waited so long may stop waiting. */
const patience = 20_000;

/** Whether something has kept the agent waiting for long. */
export function useIsLate(isWaiting: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(setLate, patience, true);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isWaiting]);
  return isLate;
}
