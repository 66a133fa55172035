import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRecovery } from './recovery';

type Status = 'loading' | 'shown' | 'failed';

/**
 * Loads one part of a page: at first, for another subject, when the agent tries again, and after an
 * outage. `fetch` can ask whether what it brings is still wanted.
 */
export function useLoad(fetch: (isWanted: () => boolean) => Promise<unknown>, subject?: unknown) {
  const wanted = JSON.stringify(subject);
  const [progress, setProgress] = useState({ status: 'loading' as Status, wanted });
  const [runs] = useState(() => new Newest());
  // What is known of another subject says nothing of this one.
  const status = progress.wanted === wanted ? progress.status : 'loading';

  const load = async () => {
    const isWanted = runs.begin();
    setProgress({ status: 'loading', wanted });
    const outcome = await fetch(isWanted).then(
      () => 'shown' as const,
      () => 'failed' as const,
    );
    if (isWanted()) setProgress({ status: outcome, wanted });
  };

  const loadAnew = useEffectEvent(() => {
    load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject is loaded anew
  useEffect(() => loadAnew(), [wanted]);
  useEffect(() => () => runs.forget(), [runs]);
  useRecovery(status === 'failed', load);
  return { status, retry: load };
}
