import { observer } from 'mobx-react-lite';
import { createContext, type PropsWithChildren } from 'react';
import { useProjectDetails } from '../details/useProjectDetails';
import { useUnitDetails } from '../details/useUnitDetails';
import { useHaldenTransactionAggregation } from '../queries/useHaldenTransactionAggregation';
import { useLoad } from '../queries/useLoad';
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
  const isWanted = getEnabledTypes(Object.values(AiSummaryRequestType)).length > 0;

  const { status } = useLoad(async () => {
    if (!isWanted || !projectId) return;
    const homes = {
      propertyIdVando: projectId,
      bedrooms: insightType === InsightType.Unit ? bedrooms : undefined,
    };
    const trends = await Promise.allSettled(
      Object.values(TransactionTypeSg).map((type) =>
        getTransactionAggregationData(
          homes,
          TransactionAggregationPeriodSg.Last5Year,
          type,
          ScreenType.AiSummary,
        ),
      ),
    );
    const failure = trends.find((trend) => trend.status === 'rejected');
    if (failure) throw failure.reason;
  }, [isWanted, projectId]);

  // What is missing leaves the summaries out that need it.
  return <SummaryTrendsContext value={status !== 'loading'}>{children}</SummaryTrendsContext>;
});
SummaryTrends.displayName = 'SummaryTrends';
