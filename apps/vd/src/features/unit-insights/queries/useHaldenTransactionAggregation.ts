import { isServiceOutage } from '@vd/base/utilities/serviceOutage';
import { useStore } from '@vd/domain/useStore';
import { useMemo } from 'react';
import {
  ScreenType,
  type TransactionAggregationPeriodSg,
  type TransactionTypeSg,
} from '../store/chartCodes';
import type { TransactionAggregation } from '../store/records';
import { type UnitInsightsData, unitInsightsDataOf } from '../store/UnitInsightsData';
import { TRANSACTION_AGGREGATION_SG } from './haldenDocuments';
import { type AggregationFilters, buildTransactionAggregationSGFilters } from './haldenFilters';
import { handleGraphQLCall } from './handleGraphQLCall';

function fetcherOf(store: UnitInsightsData, locale: string, accessToken?: string) {
  return async function getTransactionAggregationData(
    filters: AggregationFilters,
    aggregationPeriod: TransactionAggregationPeriodSg,
    transactionType: TransactionTypeSg,
    screenType?: ScreenType,
  ): Promise<TransactionAggregation> {
    // Each place for an answer is filled by the newest request for it. Summaries have one for each type.
    const isForSummary = screenType === ScreenType.AiSummary;
    const place = isForSummary ? `${screenType} ${transactionType}` : `${screenType}`;
    const isNewest = store.fetchesFor(place).begin();
    const { transactionAggregationSG: aggregation = {} } = await handleGraphQLCall<{
      transactionAggregationSG?: TransactionAggregation;
    }>(
      {
        query: TRANSACTION_AGGREGATION_SG,
        variables: {
          ...buildTransactionAggregationSGFilters(filters),
          aggregationPeriod,
          transactionType,
        },
        headers: {
          'Content-Type': 'application/json',
          authorization: `Bearer ${accessToken}`,
        },
      },
      locale,
      store,
      () => getTransactionAggregationData(filters, aggregationPeriod, transactionType, screenType),
      isServiceOutage,
    );
    if (!isNewest()) return aggregation;
    if (screenType === ScreenType.GraphScreen) store.setPastTransactionsForGraph(aggregation);
    else if (isForSummary) {
      store.setPastTransactionsForAiSummary(transactionType, aggregation);
    } else store.setPastTransactions(aggregation);
    return aggregation;
  };
}

/** Prices and counts by month. Each kind of page has a place of its own for the answer. */
export function useHaldenTransactionAggregation() {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { locale } = app.appState;
  const accessToken = app.auth.data?.accessToken;
  const getTransactionAggregationData = useMemo(
    () => fetcherOf(store, locale, accessToken),
    [store, locale, accessToken],
  );
  return { getTransactionAggregationData };
}
