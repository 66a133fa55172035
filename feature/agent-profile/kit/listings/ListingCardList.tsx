import type { ListingCard as ListingCardData } from '@core/services/marketplace-bff';
import { CardRow } from '../card/CardRow';
import { ListingCard } from './ListingCard';

interface Props {
  data: ListingCardData[];
  onPress?: (id: string | number) => void;
  isLoading?: boolean;
}

const placeholders: Partial<ListingCardData>[] = Array.from({ length: 8 }, () => ({}));

export function ListingCardList({ data, onPress, isLoading }: Props) {
  return (
    <CardRow<Partial<ListingCardData>>
      testID="listing-card-list"
      data={isLoading ? placeholders : data}
      renderItem={({ item }) => (
        <ListingCard {...item} isLoading={isLoading} onPress={() => onPress?.(item.id ?? '')} />
      )}
    />
  );
}
