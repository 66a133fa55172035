/*
 * Shows a search field for the place and a scrolling row of chips that sort and filter the report.
 * The filters come in as props, and a choice goes out through onChange as a partial change, so
 * nothing chosen is stored here. Custom in the timeframe chip is the exception: it opens the date
 * range modal, and the filters change only when a range is applied there. The chips are drawn from
 * FILTER_MODAL_CONFIGS, so an entry added there appears here as well.
 */
import { TitledSheet } from '@core/sheets/TitledSheet';
import { Chip } from '@tessel/chip';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { SearchField } from '@tessel/search-field';
import { RadioGroup } from '@tessel/selection';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DEFAULT_FILTERS, type ReportFilters, TimeframeCode } from '../data/reportFilters';
import { CustomDateRangeModal } from '../period/CustomDateRangeModal';
import { useLocalize } from '../useLocalize';
import { FILTER_MODAL_CONFIGS, type FilterConfig, type FilterName } from './filterConfigs';

interface Props {
  filters: ReportFilters;
  /** The name of the place that the report is narrowed to. */
  location?: string;
  /**
   * Gets only the fields that change, so the receiver has to merge them into the filters it holds.
   */
  onChange: (change: Partial<ReportFilters>) => void;
  onSearchPress: () => void;
  onClearLocation: () => void;
}

/**
 * Object.keys follows the order in which the entries are written, so moving an entry moves its
 * chip.
 */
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
  // Separate from the open state of the chips: the timeframe chip closes its own sheet when it
  // asks for this modal.
  const [isPickingRange, setPickingRange] = useState(false);

  // The search field cannot be typed in; a press on it calls onSearchPress instead. The range
  // modal starts from the stored custom dates even while another timeframe is chosen, so an
  // earlier range is offered again. Applying a range sends the timeframe and both dates in one
  // change, so CUSTOM arrives together with its period.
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

interface FilterChipProps {
  name: FilterName;
  filters: ReportFilters;
  onChange: (change: Partial<ReportFilters>) => void;
  /**
   * Called in place of onChange when Custom is chosen, with the filters still unchanged.
   */
  onCustomRange: () => void;
}

/** In the colour of the chip's text. */
const ChipIcon = () => (
  <Icon
    icon={ChevronDownSmallOutline}
    color={Chip.useChip().active ? 'text/active/tertiary' : 'text/active/primary'}
    width={16}
    height={16}
  />
);

/** Says what is chosen, and opens the other choices. */
function FilterChip({ name, filters, onChange, onCustomRange }: FilterChipProps) {
  const { formatMessage } = useLocalize();
  const [isOpen, setOpen] = useState(false);
  // The annotation widens the entry to FilterConfig. Without it labels would be a union of tables
  // with different keys, and looking up any current value in it would not compile.
  const { titleKey, field, labels }: FilterConfig = FILTER_MODAL_CONFIGS[name];
  const current = filters[field];

  const choose = (value: string) => {
    // Closes for Custom too, so that the sheet does not stay open along with the range modal.
    setOpen(false);
    // Looks at the value alone and not at the field, so no other filter can use 'CUSTOM' for a
    // choice of its own.
    if (value === TimeframeCode.Custom) onCustomRange();
    else onChange({ [field]: value });
  };

  // With the default timeframe 30d the chip is inactive and still names that choice; 7d makes it
  // active. The title stands in only when a value has no label.
  return (
    <>
      <Chip active={current !== DEFAULT_FILTERS[field]} onPress={() => setOpen(true)}>
        <Chip.Text>{formatMessage({ id: labels[current] ?? titleKey })}</Chip.Text>
        <ChipIcon />
      </Chip>
      <TitledSheet
        isVisible={isOpen}
        title={formatMessage({ id: titleKey })}
        onDismiss={() => setOpen(false)}
      >
        <RadioGroup value={current} onValueChange={choose}>
          {Object.entries(labels).map(([value, label]) => (
            <RadioGroup.Radio key={value} value={value}>
              <RadioGroup.Radio.Label>{formatMessage({ id: label })}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </TitledSheet>
    </>
  );
}
