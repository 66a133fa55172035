import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRecovery } from './recovery';

type Status = 'loading' | 'shown' | 'failed';

/**
 * Loads one part of a page: at first, for another subject, when the agent tries again, and after an
 * outage. `fetch` can ask whether what it brings is still wanted.
 */
export function useLoad(fetch: (isWanted: () => boolean) => Promise<unknown>, subject?: unknown) {
  const [status, setStatus] = useState<Status>('loading');
  const [runs] = useState(() => new Newest());

  const load = async () => {
    const isWanted = runs.begin();
    setStatus('loading');
    const outcome = await fetch(isWanted).then(
      () => 'shown' as const,
      () => 'failed' as const,
    );
    if (isWanted()) setStatus(outcome);
  };

  const loadAnew = useEffectEvent(() => {
    load();
  });
  const wanted = JSON.stringify(subject);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject is loaded anew
  useEffect(() => loadAnew(), [wanted]);
  useEffect(() => () => runs.forget(), [runs]);
  useRecovery(status === 'failed', load);
  return { status, retry: load };
}
