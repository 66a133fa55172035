import { observer } from 'mobx-react-lite';
import { createContext, type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useProjectDetails, useUnitDetails } from '../details';
import { useHaldenTransactionAggregation } from '../queries';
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
  const [areIn, setIn] = useState(false);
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
  useEffect(() => {
    if (!isWanted || !projectId) return;
    let isCurrent = true;
    // What is missing leaves the summaries out that need it.
    Promise.allSettled(Object.values(TransactionTypeSg).map(load)).then(() => {
      if (isCurrent) setIn(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [isWanted, projectId]);

  return <SummaryTrendsContext value={areIn}>{children}</SummaryTrendsContext>;
});
SummaryTrends.displayName = 'SummaryTrends';
