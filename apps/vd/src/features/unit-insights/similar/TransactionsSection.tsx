import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TransactionAccordion } from './TransactionAccordion';
import type { SimilarTransaction } from './useTransactionDetails';

interface Props {
  monthName: string;
  transactions: readonly SimilarTransaction[];
  isPropertyTypeHDB: boolean;
}

const texts = 'unit_insights.projectDetails.similarTransactions.transaction_header.';

/** The transactions of one month, of which any number can be open. */
export function TransactionsSection({ monthName, transactions, isPropertyTypeHDB }: Props) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const [open, setOpen] = useState<readonly number[]>([]);
  const toggle = (place: number) =>
    setOpen(open.includes(place) ? open.filter((one) => one !== place) : [...open, place]);
  return (
    <View>
      <Text role="heading" typography="label/m" style={{ paddingVertical: spacing('x2') }}>
        {monthName}
      </Text>
      <View style={[styles.head, { paddingHorizontal: spacing('x4') }]}>
        <Text typography="label/m" style={styles.column}>
          {formatMessage({ id: `${texts}price` })}
        </Text>
        <Divider isVertical />
        <Text typography="label/m" style={styles.column}>
          {formatMessage({ id: `${texts}size` })}
        </Text>
        <View style={styles.icon} />
      </View>
      {transactions.map((transaction, place) => (
        <TransactionAccordion
          // biome-ignore lint/suspicious/noArrayIndexKey: an id may come twice
          key={`${transaction.id}-${place}`}
          transaction={transaction}
          isExpanded={open.includes(place)}
          onToggle={() => toggle(place)}
          isPropertyTypeHDB={isPropertyTypeHDB}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 12 },
  column: { flex: 1 },
  icon: { width: 24, height: 24, marginLeft: 4 },
});
