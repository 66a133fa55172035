import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useState } from 'react';
import { useHalden } from '../queries';
import { useRecovery } from '../queries/recovery';
import { IntentType } from '../store/chartCodes';
import { InsightType } from '../store/InsightType';
import type { TransactionFilters } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { useOwnTransactionFilters } from './useOwnTransactionFilters';

const pageSize = 100;

/** The item of a unit type does not always tell its bedrooms. */
function bedroomsOf([item = '']: readonly string[], bed: string) {
  return /studio/i.test(item) ? '0' : bed || undefined;
}

/** Which transactions the table shows. For observing components. */
function useFilters(): TransactionFilters {
  const { intentType, insightType, selectedBedBathValues, projectInsightsBedBath } =
    useUnitInsightsData();
  const filters = useOwnTransactionFilters(intentType);
  if (insightType !== InsightType.Project) return filters;
  return { bedrooms: bedroomsOf(selectedBedBathValues, projectInsightsBedBath.bed), ...filters };
}

type Status = 'loading' | 'loadingMore' | 'shown' | 'failed' | 'failedMore';

/** Loads the past transactions of the unit or project into the store. For observing components. */
export function usePastTransactions() {
  const store = useUnitInsightsData();
  const { getData, getRentalData } = useHalden();
  const filters = useFilters();
  const [status, setStatus] = useState<Status>('loading');
  const [fetches] = useState(() => new Newest());
  const isRental = store.intentType === IntentType.Rent;
  const { edges = [], pageInfo } =
    (isRental
      ? store.haldenRentalData?.rentalTransactionsSG
      : store.haldenData?.salesTransactionsSG) ?? {};

  const load = async (first: number) => {
    // Without a place the newest transactions of the whole country would be shown.
    if (!filters.propertyIdVando && !filters.address) return setStatus('failed');
    const isNewest = fetches.begin();
    const isFurther = first > pageSize;
    setStatus(isFurther ? 'loadingMore' : 'loading');
    const outcome = await (isRental ? getRentalData : getData)(filters, false, { first }).then(
      () => 'shown' as const,
      // What is there already stays.
      () => (isFurther ? ('failedMore' as const) : ('failed' as const)),
    );
    if (isNewest()) setStatus(outcome);
  };

  const loadFirst = useEffectEvent(() => {
    load(pageSize);
  });
  const wanted = JSON.stringify([store.intentType, filters]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other filters find others
  useEffect(() => loadFirst(), [wanted]);

  /** The store holds one list, so it is asked for as a whole again, and longer. */
  const loadLonger = () => load(edges.length + pageSize);
  const retry = () => (status === 'failedMore' ? loadLonger() : load(pageSize));
  useRecovery(status === 'failed' || status === 'failedMore', retry);

  return {
    status,
    retry,
    loadMore: () => {
      if (status === 'shown' && pageInfo?.hasNextPage) loadLonger();
    },
  };
}
