import { ToggleButton } from '@vd/features/listing-editor/form/controls/ToggleButton';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { ListingFilter } from '../../model';
import type { FilterBlockProps } from './FilterBlockProps';

interface Props extends FilterBlockProps {
  subType: ListingFilter;
}

/** A filter that depends on an option of the filter above it. */
export function FilterSubtype({ id, subType, onSelection }: Props) {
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
