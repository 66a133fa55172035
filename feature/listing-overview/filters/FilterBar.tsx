import { SearchField } from '@tessel/search-field';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type ReportFilters, TimeframeCode } from '../data/reportFilters';
import { CustomDateRangeModal } from '../period/CustomDateRangeModal';
import { useLocalize } from '../useLocalize';
import { FilterChip } from './FilterChip';
import { FILTER_MODAL_CONFIGS, type FilterName } from './filterConfigs';

interface Props {
  filters: ReportFilters;
  /** The name of the place that the report is narrowed to. */
  location?: string;
  onChange: (change: Partial<ReportFilters>) => void;
  onSearchPress: () => void;
  onClearLocation: () => void;
}

const filterNames = Object.keys(FILTER_MODAL_CONFIGS) as FilterName[];

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    bar: { paddingVertical: spacing('x3'), gap: spacing('x3') },
    search: { paddingHorizontal: spacing('x4') },
    chips: { paddingHorizontal: spacing('x4'), gap: spacing('x2') },
  }),
);

/** Narrows the report to a place, and sorts and filters it. */
export function FilterBar({
  filters,
  location = '',
  onChange,
  onSearchPress,
  onClearLocation,
}: Props) {
  const styles = stylesOf(useTessel());
  const { formatMessage } = useLocalize();
  const [isPickingRange, setPickingRange] = useState(false);

  return (
    <View style={styles.bar}>
      <SearchField currentLength={location.length} style={styles.search}>
        <SearchField.InputLayout onPress={onSearchPress}>
          <SearchField.InputLayout.Input
            editable={false}
            value={location}
            placeholder={formatMessage({ id: 'search_screen.placeholder' })}
            onPress={onSearchPress}
          />
          <SearchField.InputLayout.ClearButton onPress={onClearLocation} />
        </SearchField.InputLayout>
      </SearchField>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {filterNames.map((name) => (
          <FilterChip
            key={name}
            name={name}
            filters={filters}
            onChange={onChange}
            onCustomRange={() => setPickingRange(true)}
          />
        ))}
      </ScrollView>
      <CustomDateRangeModal
        isVisible={isPickingRange}
        initialStartDate={filters.customStartDate}
        initialEndDate={filters.customEndDate}
        onClose={() => setPickingRange(false)}
        onApply={(customStartDate, customEndDate) =>
          onChange({ timeframe: TimeframeCode.Custom, customStartDate, customEndDate })
        }
      />
    </View>
  );
}
