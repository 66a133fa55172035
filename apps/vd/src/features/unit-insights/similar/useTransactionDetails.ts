import { formatMonth } from '@core/i18n/format';
import { Newest } from '@core/lifecycle';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { formatPrice, numberSeparatorFormatterV2 } from '@vd/base/utilities/numbers';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRecovery } from '../queries/recovery';
import { useHalden } from '../queries/useHalden';
import { IntentType } from '../store/chartCodes';
import type { Transaction } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { completionAround, useAlikeHomes } from './useAlikeHomes';

/** One similar transaction, as it is shown. */
export interface SimilarTransaction {
  id: string;
  projectName?: string;
  psf: string;
  transactedPrice: string;
  areaSqft: string;
  contractDate?: string;
  bedroom?: number | string;
  /** Of sales alone. */
  bathroom?: number | string;
}

const rowOf = (node: Transaction, isSale: boolean): SimilarTransaction => ({
  id: node.id ?? '',
  projectName: node.projectName,
  psf: numberSeparatorFormatterV2(node.psf),
  transactedPrice: formatPrice(node.transactedPrice),
  areaSqft: numberSeparatorFormatterV2(node.areaSqft),
  contractDate: node.contractDate,
  bedroom: node.bedrooms,
  ...(isSale && { bathroom: node.bathrooms ?? 0 }),
});

/** In the order of the rows. One without a date belongs to no month. */
function groupByMonth(rows: readonly SimilarTransaction[]) {
  const months = new Map<string, SimilarTransaction[]>();
  for (const row of rows) {
    if (!row.contractDate) continue;
    const month = formatMonth(row.contractDate);
    months.set(month, [...(months.get(month) ?? []), row]);
  }
  return [...months].map(([month, transactions]) => ({ month, transactions }));
}

type Status = 'loading' | 'loadingMore' | 'shown' | 'failed';

/**
 * What homes like this one were sold or rented for, page by page. While the projects to choose from
 * are being looked for, the chosen one is that of an earlier home. For observing components.
 */
export function useTransactionDetails(intent: IntentType, isSearching: boolean) {
  const store = useUnitInsightsData();
  const { getData, getRentalData } = useHalden();
  const alike = useAlikeHomes(intent);
  const { tellFailure } = useOutcomes();
  const [status, setStatus] = useState<Status>('shown');
  const [fetches] = useState(() => new Newest());
  const isSale = intent === IntentType.Sale;

  const filters = {
    ...store.filters,
    ...alike.filters,
    ...(isSale && {
      completionYear: completionAround(store.currentProject?.node.completionYear),
      tenureType: store.tenureType,
    }),
  };
  const connection = isSale
    ? store.similarSalesTransaction?.salesTransactionsSG
    : store.similarRentalTransaction?.rentalTransactionsSG;
  const { hasNextPage = false, endCursor: after } = connection?.pageInfo ?? {};
  const rows = (connection?.edges ?? []).map(({ node }) => rowOf(node, isSale));

  const load = async (page?: { after: string }) => {
    const isNewest = fetches.begin();
    if (isSearching) return setStatus('loading');
    if (!filters.projectName) return setStatus('shown');
    setStatus(page ? 'loadingMore' : 'loading');
    const hasFailed = await (isSale ? getData : getRentalData)(filters, true, page).then(
      () => false,
      () => true,
    );
    if (!isNewest()) return;
    // What is there already stays, and the next page can be asked for again.
    setStatus(hasFailed && !page ? 'failed' : 'shown');
    if (hasFailed && page) {
      tellFailure(undefined, 'unit_insights.past_transactions.failed');
    }
  };

  const loadFirst = useEffectEvent(() => {
    load();
  });
  const wanted = JSON.stringify([isSearching, intent, filters]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other filters find others
  useEffect(() => loadFirst(), [wanted]);
  useRecovery(status === 'failed', () => load());

  return {
    status,
    retry: () => load(),
    monthlyTransactions: groupByMonth(rows),
    hasNextPage,
    loadMoreTransactions: () => {
      if (status === 'shown' && hasNextPage && after) load({ after });
    },
  };
}
