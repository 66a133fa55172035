import { IntentType } from '../store/chartCodes';
import { PropertyTypeGroup } from '../store/transactionCodes';

export interface TransactionColumn {
  /** Of the row that holds its text. */
  key: 'saleDate' | 'block' | 'unit' | 'size' | 'price';
  label: string;
}

const columns = (labels: Partial<Record<TransactionColumn['key'], string>>) =>
  Object.entries(labels).map(([key, label]) => ({ key, label })) as TransactionColumn[];

const money = { size: 'Size', price: 'Price' };
const rentals = columns(money);
const sales: Record<PropertyTypeGroup, TransactionColumn[]> = {
  [PropertyTypeGroup.Hdb]: columns({ block: 'Block', unit: 'Floor range', ...money }),
  [PropertyTypeGroup.Condo]: columns({ block: 'Block', unit: 'Unit', ...money }),
  [PropertyTypeGroup.Landed]: columns({ block: 'House No.', ...money }),
};

export const getUnitInsightsPastTransactionColumns = () =>
  columns({ saleDate: 'Date', price: 'Price' });

export function getProjectInsightsPastTransactionColumns(group?: string, intent?: IntentType) {
  if (!group) return sales[PropertyTypeGroup.Condo];
  if (intent === IntentType.Rent) return rentals;
  return (
    sales[group as PropertyTypeGroup] ?? columns({ block: 'House No.', unit: 'Unit', ...money })
  );
}
