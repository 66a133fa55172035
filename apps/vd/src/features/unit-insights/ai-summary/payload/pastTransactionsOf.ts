import dayjs from 'dayjs';
import type { TransactionEdge } from '../../store/records';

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

/** Such as "Mar 2026", whatever the language of the app. */
export function formatTransactionDate(date?: string | null) {
  if (!date) return '';
  const day = dayjs(date);
  return day.isValid() ? day.locale('en').format('MMM YYYY') : date;
}
