import { ofMarket } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import { useEffect } from 'react';
import { toolTipConfigMap } from './toolTipConfigMap';

/** Shows a new agent around, once everything that the tour points at has its place. */
export function useTour(isReady: boolean) {
  const { coachmarks } = useStore().listingPerformanceInsightsService;
  useEffect(() => {
    if (!isReady || coachmarks.isCompleted) return undefined;
    coachmarks.start(ofMarket(toolTipConfigMap));
    return () => coachmarks.reset();
  }, [isReady, coachmarks]);
}
