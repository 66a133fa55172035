import { ToggleButton } from '@vd/features/listing-editor/form/controls/ToggleButton';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { type ListingFilter, MainFilterType } from '../../model';
import type { FilterBlockProps } from './FilterBlockProps';
import { FilterSubtype } from './FilterSubtype';
import { RadioFilterOption } from './RadioFilterOption';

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
