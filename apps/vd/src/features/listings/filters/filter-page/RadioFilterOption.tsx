import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { Platform, useTheme } from '@vd/shell/theme';
import type { FilterOption, ListingFilter } from '../../model';
import type { FilterBlockProps } from './FilterBlockProps';

interface Props extends FilterBlockProps {
  filter: ListingFilter;
  option: FilterOption;
  index: number;
  isSelected: boolean;
}

export function RadioFilterOption({ id, filter, option, index, isSelected, onSelection }: Props) {
  const { filterPage } = useTheme();
  const { formatMessage } = useLocalize();
  const { RadioBoxMarked, RadioBoxBlank } = IconDeskora.icons;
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
      <IconDeskora
        name={isSelected ? RadioBoxMarked : RadioBoxBlank}
        style={[filterPage.radioIcon, isSelected && filterPage.selectedRadioIcon]}
      />
    </Touchable>
  );
}
