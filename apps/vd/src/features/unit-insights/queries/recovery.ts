import { useEffect, useEffectEvent } from 'react';

/** The pages that have failed to load. */
const failed = new Set<() => void>();

/** For the page that an outage opens: when the second attempt succeeds, the others load anew. */
export const tryingAgain = (send: () => Promise<unknown>) => async () => {
  try {
    await send();
  } catch {
    return; // it has opened the page again
  }
  for (const load of failed) load();
};

export function useRecovery(hasFailed: boolean, load: () => void) {
  const recover = useEffectEvent(load);
  useEffect(() => {
    if (!hasFailed) return;
    const entry = () => recover();
    failed.add(entry);
    return () => {
      failed.delete(entry);
    };
  }, [hasFailed]);
}
