import type { TransactionEdge } from '../../store/records';
import { formatTransactionDate } from './formatTransactionDate';

/** What was paid, and when. A transaction of which either is missing tells nothing. */
export const pastTransactionsOf = <Name extends string>(
  edges: readonly TransactionEdge[] = [],
  priceName: Name,
) =>
  edges
    .filter(({ node }) => node.transactedPrice && node.contractDate)
    .map(({ node }) => ({
      transactionDate: formatTransactionDate(node.contractDate),
      [priceName]: node.transactedPrice,
      areaSqft: node.areaSqft,
    }));
