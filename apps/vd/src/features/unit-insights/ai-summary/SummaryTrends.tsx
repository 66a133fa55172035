import { observer } from 'mobx-react-lite';
import { createContext, type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useProjectDetails, useUnitDetails } from '../details';
import { useHaldenTransactionAggregation } from '../queries';
import { useRecovery } from '../queries/recovery';
import { ScreenType, TransactionAggregationPeriodSg, TransactionTypeSg } from '../store/chartCodes';
import { InsightType } from '../store/InsightType';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { AiSummaryRequestType } from './aiSummaryCodes';
import { useAiSummaryFeatureFlags } from './useAiSummaryFeatureFlags';

/** Whether the price trends are in. The store tells nobody of them. */
export const SummaryTrendsContext = createContext(false);

/** Loads the trends from which the summaries on a page are written. */
export const SummaryTrends = observer(({ children }: PropsWithChildren) => {
  const { insightType } = useUnitInsightsData();
  const { projectId } = useProjectDetails();
  const { bedrooms } = useUnitDetails();
  const { getTransactionAggregationData } = useHaldenTransactionAggregation();
  const { getEnabledTypes } = useAiSummaryFeatureFlags();
  const [status, setStatus] = useState<'loading' | 'ended' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const isWanted = getEnabledTypes(Object.values(AiSummaryRequestType)).length > 0;

  const load = useEffectEvent((type: TransactionTypeSg) =>
    getTransactionAggregationData(
      {
        propertyIdVando: projectId,
        bedrooms: insightType === InsightType.Unit ? bedrooms : undefined,
      },
      TransactionAggregationPeriodSg.Last5Year,
      type,
      ScreenType.AiSummary,
    ),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads again
  useEffect(() => {
    if (!isWanted || !projectId) return;
    let isCurrent = true;
    setStatus('loading');
    // What is missing leaves the summaries out that need it.
    Promise.allSettled(Object.values(TransactionTypeSg).map(load)).then((trends) => {
      const hasFailed = trends.some((trend) => trend.status === 'rejected');
      if (isCurrent) setStatus(hasFailed ? 'failed' : 'ended');
    });
    return () => {
      isCurrent = false;
    };
  }, [isWanted, projectId, attempt]);
  useRecovery(status === 'failed', () => setAttempt((count) => count + 1));

  return <SummaryTrendsContext value={status !== 'loading'}>{children}</SummaryTrendsContext>;
});
SummaryTrends.displayName = 'SummaryTrends';
