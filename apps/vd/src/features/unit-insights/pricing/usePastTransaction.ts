import { Newest } from '@core/lifecycle';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { useProjectDetails } from '../details';
import { useHaldenTransactionAggregation } from '../queries';
import { useRecovery } from '../queries/recovery';
import {
  IntentType,
  ScreenType,
  TransactionAggregationPeriodSg,
  TransactionTypeSg,
} from '../store/chartCodes';
import type { TransactionAggregation } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';

/** The month of the last transaction, and what was paid in it. */
function lastMonthOf({ overallAggregation }: TransactionAggregation = {}) {
  if (!overallAggregation?.lastTransactedDate) return undefined;
  const last = dayjs(overallAggregation.lastTransactedDate);
  const month = overallAggregation.trend?.monthlyTrend?.find(
    (one) =>
      one.month === last.month() + 1 &&
      one.year === last.year() &&
      Number(one.transactionCount) > 0,
  );
  return month && { ...month, formattedDate: last.format('MMM YYYY') };
}

type Status = 'loading' | 'shown' | 'failed';

/** What homes of the chosen type went for lately. For observing components. */
export function usePastTransaction() {
  const store = useUnitInsightsData();
  const { projectId } = useProjectDetails();
  const { getTransactionAggregationData } = useHaldenTransactionAggregation();
  const { intentType, projectInsightsBedBath, pastTransactions } = store;
  const { bed, bath } = projectInsightsBedBath;
  const [status, setStatus] = useState<Status>('loading');
  const [fetches] = useState(() => new Newest());

  const isSale = intentType === IntentType.Sale;
  const homes = {
    propertyIdVando: projectId,
    bedrooms: bed,
    bathrooms: isSale && bath ? Number(bath) : undefined,
  };

  const load = async () => {
    if (!projectId) return setStatus('failed');
    const isNewest = fetches.begin();
    // What is there was paid for other homes.
    store.setPastTransactions(undefined);
    setStatus('loading');
    const outcome = await getTransactionAggregationData(
      homes,
      TransactionAggregationPeriodSg.Last5Year,
      isSale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals,
      ScreenType.HistoricalCard,
    ).then(
      () => 'shown' as const,
      () => 'failed' as const,
    );
    if (isNewest()) setStatus(outcome);
  };

  useEffect(() => store.setScreenType(ScreenType.HistoricalCard), [store]);
  const loadAnew = useEffectEvent(() => {
    load();
  });
  const wanted = JSON.stringify([intentType, homes]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other homes went for other prices
  useEffect(() => loadAnew(), [wanted]);
  useRecovery(status === 'failed', load);

  return {
    status,
    retry: load,
    /** There is no transaction at all. */
    lastTransactedDate: pastTransactions?.overallAggregation?.lastTransactedDate === null,
    pastTransactions,
    currentMonthSalesTransactions: lastMonthOf(pastTransactions),
  };
}
