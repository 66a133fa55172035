import { Chip } from '@tessel/chip';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FilterGroup, FilterItem } from './mapTransactionHistoryToProps';
import { TransactionItem } from './TransactionItem';

interface Props {
  filters: [FilterGroup, ...FilterGroup[]];
  onItemPress: (item: FilterItem) => void;
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    chips: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: spacing('x2'),
      marginBottom: spacing('x4'),
    },
    items: { gap: spacing('x3') },
  }),
);

/** The transactions by one of several groupings. */
export function TransactionsFilter({ filters, onItemPress }: Props) {
  const styles = stylesOf(useTessel());
  const [chosenId, choose] = useState(filters[0].id);
  const chosen = filters.find(({ id }) => id === chosenId);
  const isPressable = chosenId === 'transactionType';

  return (
    <View testID="transactions-filter-container">
      <View style={styles.chips} testID="transactions-filter-tabs">
        {filters.map(({ id, title }) => (
          <Chip
            key={id}
            active={id === chosenId}
            onPress={() => choose(id)}
            testID={`filter-tab-${id.toLowerCase()}`}
          >
            <Chip.Text>{title}</Chip.Text>
          </Chip>
        ))}
      </View>
      <View style={styles.items} testID="transactions-filter-items">
        {chosen?.items.map((item) => (
          <TransactionItem
            key={item.title}
            {...item}
            onPress={isPressable ? () => onItemPress(item) : undefined}
          />
        ))}
      </View>
    </View>
  );
}
