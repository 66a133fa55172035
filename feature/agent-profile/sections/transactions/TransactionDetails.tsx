import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { mapTransactionHistoryToProps } from './mapTransactionHistoryToProps';
import { TransactionsFilter } from './TransactionsFilter';
import { transactionDetailsAtom } from './transactionAtoms';

/** What the agent has sold and let. The page scrolls to it by the reference. */
export function TransactionDetails({ ref }: { ref?: Ref<View> }) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { totalTransactions = 0, transactionHistory } = useAtomValue(transactionDetailsAtom);
  const [first, ...others] = mapTransactionHistoryToProps(transactionHistory, translate);
  if (!first) return null;

  return (
    <PageSection ref={ref} title={translate('transactions')} testID="transaction-details">
      <TransactionSummary
        totalTransactions={totalTransactions}
        title={translate('transactions_closed', { count: totalTransactions })}
      />
      <TransactionsFilter
        filters={[first, ...others]}
        onItemPress={({ title }) => navigation.navigate(Screen.Transactions, { label: title })}
      />
    </PageSection>
  );
}

interface TransactionSummaryProps {
  totalTransactions: number;
  title: string;
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing('x4'),
      gap: spacing('x3'),
    },
  }),
);

const TransactionSummary = ({ totalTransactions, title }: TransactionSummaryProps) => (
  <Surface
    backgroundColor="fill/neutral/primary"
    borderRadius="medium"
    style={stylesOf(useTessel()).row}
    testID="transaction-summary-container"
  >
    <Text typography="title/xs" testID="transaction-summary-count">
      {totalTransactions}
    </Text>
    <Text typography="body/xs" testID="transaction-summary-text">
      {title}
    </Text>
  </Surface>
);
