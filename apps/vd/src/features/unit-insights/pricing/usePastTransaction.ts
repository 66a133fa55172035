/*
 * Loads five years of transaction figures for the chosen homes and finds the latest month among
 * them. Intent, bed and bath come from the store; the old figures are cleared, the request is
 * sent, and the outcome is read back from pastTransactions in the store, not from the call.
 */
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { useProjectDetails } from '../details';
import { useHaldenTransactionAggregation } from '../queries';
import { useLoad } from '../queries/useLoad';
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
  // dayjs counts months from 0 and the trend from 1, so a last transaction in March gives 2 and
  // matches month 3. A month with no count or a count of zero is passed over, which can leave the
  // result undefined.
  const month = overallAggregation.trend?.monthlyTrend?.find(
    (one) =>
      one.month === last.month() + 1 &&
      one.year === last.year() &&
      Number(one.transactionCount) > 0,
  );
  return month && { ...month, formattedDate: last.format('MMM YYYY') };
}

/** What homes of the chosen type went for lately. For observing components. */
export function usePastTransaction() {
  const store = useUnitInsightsData();
  const { projectId } = useProjectDetails();
  const { getTransactionAggregationData } = useHaldenTransactionAggregation();
  const { intentType, projectInsightsBedBath, pastTransactions } = store;
  const { bed, bath } = projectInsightsBedBath;

  const isSale = intentType === IntentType.Sale;
  // Bathrooms narrow sales only: '2' is sent as the number 2, and for rentals they are left
  // undefined.
  const homes = {
    propertyIdVando: projectId,
    bedrooms: bed,
    bathrooms: isSale && bath ? Number(bath) : undefined,
  };

  const loading = useLoad(async () => {
    // What is there was paid for other homes.
    store.setPastTransactions(undefined);
    if (!projectId) throw new Error('There is no project.');
    await getTransactionAggregationData(
      homes,
      TransactionAggregationPeriodSg.Last5Year,
      isSale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals,
      ScreenType.HistoricalCard,
    );
  }, [intentType, homes]);
  useEffect(() => store.setScreenType(ScreenType.HistoricalCard), [store]);

  // lastTransactedDate is a flag here, not a date. It is false while pastTransactions is still
  // undefined, so loading is not mistaken for a lack of transactions.
  return {
    ...loading,
    /** There is no transaction at all. */
    lastTransactedDate:
      pastTransactions !== undefined && !pastTransactions.overallAggregation?.lastTransactedDate,
    pastTransactions,
    currentMonthSalesTransactions: lastMonthOf(pastTransactions),
  };
}
