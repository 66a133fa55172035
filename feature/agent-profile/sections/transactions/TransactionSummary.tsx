import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

interface Props {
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

export const TransactionSummary = ({ totalTransactions, title }: Props) => (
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
