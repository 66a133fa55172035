import { useEffect, useEffectEvent, useState } from 'react';
import { useProjectDetails } from '../details';
import { useHalden } from '../queries';
import { useRecovery } from '../queries/recovery';
import { IntentType } from '../store/chartCodes';
import type { Transaction } from '../store/records';

const pageSize = 100;
const mostPages = 20;

interface Units {
  transactions: Transaction[];
  isLoading: boolean;
  hasFailed: boolean;
}

const loading: Units = { transactions: [], isLoading: true, hasFailed: false };

/** The units of the project that were ever sold, by their sales, the newest first. */
export function useTransactedUnits() {
  const { getProjectList } = useHalden();
  const { projectId } = useProjectDetails();
  const [units, setUnits] = useState(loading);
  const [attempt, setAttempt] = useState(0);

  // Not again when a renewed login renews the query: the agent may be choosing by then.
  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    const transactions: Transaction[] = [];
    let after: string | undefined;
    for (let page = 0; page < mostPages; page += 1) {
      const result = await getProjectList({ propertyIdVando: projectId }, IntentType.Sale, {
        first: pageSize,
        after,
      });
      const { edges = [], pageInfo } = result.salesTransactionsSG ?? {};
      transactions.push(...edges.map(({ node }) => node));
      after = pageInfo?.endCursor;
      if (!isCurrent() || !pageInfo?.hasNextPage || !after) break;
    }
    return transactions;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads again
  useEffect(() => {
    if (!projectId) return;
    let isCurrent = true;
    setUnits(loading);
    load(() => isCurrent).then(
      (transactions) => isCurrent && setUnits({ ...loading, transactions, isLoading: false }),
      () => isCurrent && setUnits({ ...loading, isLoading: false, hasFailed: true }),
    );
    return () => {
      isCurrent = false;
    };
  }, [projectId, attempt]);

  const retry = () => setAttempt((count) => count + 1);
  useRecovery(units.hasFailed, retry);

  return { ...units, retry };
}
