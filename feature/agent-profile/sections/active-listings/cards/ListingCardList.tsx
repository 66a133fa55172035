import type { ListingCard as ListingCardData } from '@core/services/marketplace-bff';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { FlatList, StyleSheet } from 'react-native';
import { ListingCard } from './ListingCard';

interface Props {
  data: ListingCardData[];
  onPress?: (id: string | number) => void;
  isLoading?: boolean;
}

const placeholders: Partial<ListingCardData>[] = Array.from({ length: 8 }, () => ({}));

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    /** Cards slide out at the sides of the screen. */
    list: { marginHorizontal: -spacing('x4') },
    cards: { paddingHorizontal: spacing('x4'), paddingBottom: spacing('x1'), gap: spacing('x3') },
  }),
);

export function ListingCardList({ data, onPress, isLoading }: Props) {
  const styles = stylesOf(useTessel());
  return (
    <FlatList<Partial<ListingCardData>>
      horizontal
      showsHorizontalScrollIndicator={false}
      testID="listing-card-list"
      style={styles.list}
      contentContainerStyle={styles.cards}
      data={isLoading ? placeholders : data}
      keyExtractor={({ id }, index) => String(id ?? index)}
      renderItem={({ item }) => (
        <ListingCard {...item} isLoading={isLoading} onPress={() => onPress?.(item.id ?? '')} />
      )}
    />
  );
}
