import { ResultLoader } from '@core/result-ui';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  entrySourceAtom,
  listingManagementResultAtom,
  onErrorAtom,
  useListingMetaStatus,
  useOverviewResult,
} from '../state';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { InsightsPage } from './InsightsPage';
import { UnifiedLPIErrorView } from './UnifiedLPIErrorView';

export function UnifiedLPIScreen() {
  const { result, reload } = useListingMetaStatus();
  const { trackLanding, trackPerformanceOverviewImpression } = useUnifiedLPIAnalytics();
  const entrySource = useAtomValue(entrySourceAtom);
  const hasNumbers = useOverviewResult()?.status === 'success';
  useOnce(true, () => trackLanding(entrySource));
  useOnce(hasNumbers, trackPerformanceOverviewImpression);

  const onError = useAtomValue(onErrorAtom);
  useEffect(() => {
    if (result?.status === 'failure') onError?.(result.exception);
  }, [result, onError]);

  return (
    <ResultLoader
      atom={listingManagementResultAtom}
      onRetry={reload}
      FailureComponent={UnifiedLPIErrorView}
    >
      <InsightsPage />
    </ResultLoader>
  );
}

/** Acts the first time that it is due. */
function useOnce(isDue: boolean, act: () => void) {
  const isDone = useRef(false);
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    actNow();
  }, [isDue]);
}
