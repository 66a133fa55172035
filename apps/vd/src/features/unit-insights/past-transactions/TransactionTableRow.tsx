import { Text } from '@tessel/text';
import { TransactionCells } from './TransactionCells';
import type { TransactionColumn } from './transactionColumns';
import type { TransactionRow } from './usePastTransactionTabularData';

interface Props {
  columns: readonly TransactionColumn[];
  row: TransactionRow;
}

/** One transaction, with what a square foot came to under its price. */
export const TransactionTableRow = ({ columns, row }: Props) => (
  <TransactionCells columns={columns}>
    {({ key }) => (
      <>
        <Text typography="body/s">{row[key]}</Text>
        {key === 'price' && (
          <Text typography="caption/xs" color="text/active/secondary">
            {row.psf}
          </Text>
        )}
      </>
    )}
  </TransactionCells>
);
