import { SingleChips } from '@tessel/selection';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import type { ActiveListingsFilter } from '../ActiveListingsFilter';

type ListingType = ActiveListingsFilter['listingType'];

interface Props {
  selectedListingType: ListingType;
  onListingTypeChange: (type: ListingType) => void;
  listingTypeCounts?: Partial<Record<ListingType, number>>;
  isLoading?: boolean;
}

const types = ['sale', 'rent'] as const;

export function ListingTypeFilter({
  selectedListingType,
  onListingTypeChange,
  listingTypeCounts,
  isLoading,
}: Props) {
  const gap = useTessel().spacing('x2');
  const translate = useAgentsTranslation();
  const labelOf = (type: ListingType) => `${translate(type)}(${listingTypeCounts?.[type] ?? 0}) `;
  return (
    <View style={[styles.row, { gap }]}>
      <SingleChips
        value={selectedListingType}
        onSelectionChange={({ value }) => onListingTypeChange(value)}
      >
        {types.map((type) => (
          <SingleChips.View key={type} value={type} disabled={isLoading} style={styles.chip}>
            <SingleChips.View.Label>{labelOf(type)}</SingleChips.View.Label>
          </SingleChips.View>
        ))}
      </SingleChips>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, chip: { minWidth: 86 } });
