import { Text } from '@tessel/text';
import { TransactionCells } from './TransactionCells';
import type { TransactionColumn } from './transactionColumns';

export const TransactionTableHeader = ({ columns }: { columns: readonly TransactionColumn[] }) => (
  <TransactionCells columns={columns}>
    {({ label }) => <Text typography="label/m">{label}</Text>}
  </TransactionCells>
);
