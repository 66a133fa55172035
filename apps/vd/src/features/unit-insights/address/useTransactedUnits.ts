import { useRef, useState } from 'react';
import { useProjectDetails } from '../details/useProjectDetails';
import { useHalden } from '../queries/useHalden';
import { useLoad } from '../queries/useLoad';
import { IntentType } from '../store/chartCodes';
import type { Transaction, TransactionFilters } from '../store/records';

const pageSize = 100;
const mostPages = 20;

/**
 * The units of the project that were ever sold, by their sales, the newest first. Of a project with more
 * sales than can be read at once, those of the chosen block are read by themselves. For observing
 * components.
 */
export function useTransactedUnits(block?: string) {
  const { projectId } = useProjectDetails();
  const project = { propertyIdVando: projectId };
  const ofProject = useSales(projectId ? project : undefined);
  const isBlockCut = ofProject.isCut && block !== undefined;
  const ofBlock = useSales(isBlockCut ? { ...project, buildingNumber: block } : undefined);
  if (!isBlockCut) return { ...ofProject, status: projectId ? ofProject.status : 'failed' };
  const others = ofProject.transactions.filter(({ buildingNumber }) => buildingNumber !== block);
  return { ...ofBlock, transactions: [...ofBlock.transactions, ...others] };
}

/** What has been read for a question so far. */
interface Reading {
  question: string;
  sales: Transaction[];
  after?: string;
  pages: number;
}

const nothing: readonly Transaction[] = [];

function useSales(filters?: TransactionFilters) {
  const { getProjectList } = useHalden();
  const question = JSON.stringify(filters);
  const reading = useRef<Reading>(undefined);
  const [found, setFound] = useState({ question, transactions: nothing, isCut: false });

  const { status, retry } = useLoad(async (isWanted) => {
    if (!filters) return;
    // Another attempt goes on where the last one broke off.
    if (reading.current?.question !== question) {
      reading.current = { question, sales: [], pages: 0 };
    }
    const read = reading.current;
    let isCut = true;
    while (isCut && read.pages < mostPages) {
      const { salesTransactionsSG } = await getProjectList(filters, IntentType.Sale, {
        first: pageSize,
        after: read.after,
      });
      if (!isWanted()) return;
      const { edges = [], pageInfo } = salesTransactionsSG ?? {};
      read.sales.push(...edges.map(({ node }) => node));
      read.after = pageInfo?.endCursor;
      read.pages += 1;
      isCut = !!pageInfo?.hasNextPage && !!read.after;
    }
    setFound({ question, transactions: read.sales, isCut });
  }, filters);

  const known = found.question === question ? found : { transactions: nothing, isCut: false };
  return { status, retry, ...known };
}
