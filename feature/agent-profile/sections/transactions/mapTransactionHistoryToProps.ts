import type { useAgentsTranslation } from '../../useAgentsTranslation';
import type { TransactionHistory } from './transactionAtoms';
import { clientTypes, propertyTypes, TRANSACTION_KEYS } from './transactionKinds';

export interface FilterItem {
  title: string;
  count: number;
  /** The property types of a kind of transaction. */
  caption?: string;
}
export interface FilterGroup {
  id: 'transactionType' | 'clientType';
  title: string;
  items: FilterItem[];
}

/** The history by kind of transaction and by client, without what never happened. */
export function mapTransactionHistoryToProps(
  history: TransactionHistory | undefined,
  translate: ReturnType<typeof useAgentsTranslation>,
): FilterGroup[] {
  if (!history) return [];

  const transactions = TRANSACTION_KEYS.flatMap(({ key, label }) => {
    const kind = history.transactionType?.[key];
    if (!Number(kind?.count)) return [];
    const caption = propertyTypes
      .filter((type) => kind?.[type.key]?.count)
      .map((type) => `${translate(type.label)} (${kind?.[type.key]?.count})`)
      .join(' • ');
    return [{ title: translate(label), count: Number(kind?.count), caption }];
  });
  const clients = clientTypes.flatMap(({ key, label }) => {
    const count = Number(history.clientType?.[key] ?? 0);
    return count ? [{ title: translate(label), count }] : [];
  });

  return [
    { id: 'transactionType', title: translate('filter_transaction_type'), items: transactions },
    { id: 'clientType', title: translate('filter_client_type'), items: clients },
  ];
}
