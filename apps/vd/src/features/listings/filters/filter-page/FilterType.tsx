import { RadioMark } from '@tessel/selection/marks';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Platform } from '@vd/base/theme/Platform';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { FilterOption, ListingFilter } from '@vd/domain/listing/filters/ListingFilter';
import { MainFilterType } from '@vd/domain/listing/filters/ListingFilter';
import { ToggleButton } from '@vd/kit/ToggleButton';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

interface FilterBlockProps {
  id: string;
  /** Gives what a press on an option does. */
  onSelection: (filter: ListingFilter, place: number, option: FilterOption) => () => void;
}

interface Props extends FilterBlockProps {
  filter: ListingFilter;
  /** The filters that depend on this one, and show beneath it. */
  subTypes: ListingFilter[];
}

/** A filter: its name, its options, and what depends on them. */
export function FilterType({ id, filter, subTypes, onSelection }: Props) {
  const { toggleButtonGroup, filterPage } = useTheme();
  const { formatMessage } = useLocalize();
  if (filter.type === MainFilterType.Sub) return null;

  const isRadio = filter.type === MainFilterType.Radio;
  const isMultiselect = filter.type === MainFilterType.ChipMultiSelect;
  return (
    <View style={filterPage.block}>
      <Text type={Text.types.SubText1}>{formatMessage({ id: filter.label })}</Text>
      <View style={isRadio ? filterPage.radios : toggleButtonGroup.container}>
        {filter.options.map((option, place) => {
          const shared = {
            id: `${id}-option-${option.code}`,
            isSelected: filter.selections.includes(place),
          };
          return isRadio ? (
            <RadioFilterOption
              key={option.code}
              {...shared}
              filter={filter}
              option={option}
              index={place}
              onSelection={onSelection}
            />
          ) : (
            <ToggleButton
              isFilter
              key={option.code}
              {...shared}
              data={{ description: formatMessage({ id: option.label }) }}
              accessibilityRole={isMultiselect ? 'checkbox' : 'radio'}
              isMultiselectEnabled={isMultiselect}
              onPress={onSelection(filter, place, option)}
            />
          );
        })}
      </View>
      {subTypes
        .filter(({ options }) => options.length > 0)
        .map((subType) => (
          <FilterSubtype key={subType.id} id={id} subType={subType} onSelection={onSelection} />
        ))}
    </View>
  );
}

interface FilterSubtypeProps extends FilterBlockProps {
  subType: ListingFilter;
}

/** A filter that depends on an option of the filter above it. */
function FilterSubtype({ id, subType, onSelection }: FilterSubtypeProps) {
  const { toggleButtonGroup, filterPage } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={filterPage.subtype}>
      <Text type={Text.types.SectionLabel} style={filterPage.subtypeLabel}>
        {formatMessage({ id: subType.label })}
      </Text>
      <View style={toggleButtonGroup.container}>
        {subType.options.map((option, place) => (
          <ToggleButton
            isFilter
            key={option.code}
            id={`${id}-sub-${option.code}`}
            data={{ description: formatMessage({ id: option.label }) }}
            isSelected={subType.selections.includes(place)}
            isMultiselectEnabled
            onPress={onSelection(subType, place, option)}
          />
        ))}
      </View>
    </View>
  );
}

interface RadioFilterOptionProps extends FilterBlockProps {
  filter: ListingFilter;
  option: FilterOption;
  index: number;
  isSelected: boolean;
}

function RadioFilterOption({
  id,
  filter,
  option,
  index,
  isSelected,
  onSelection,
}: RadioFilterOptionProps) {
  const { filterPage } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Touchable
      id={id}
      accessibilityRole="switch"
      aria-checked={isSelected}
      aria-selected={isSelected}
      onPress={onSelection(filter, index, option)}
      style={[filterPage.radio, index === 0 && { marginTop: Platform.SizeScale(4) }]}
    >
      <Text type={Text.types.BodyRegular2}>{formatMessage({ id: option.label })}</Text>
      <RadioMark checked={isSelected} />
    </Touchable>
  );
}
