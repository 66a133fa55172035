import { formatNumber } from '@core/i18n/format';
import { Divider } from '@tessel/divider';
import { RadioGroup } from '@tessel/selection';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { injectViewId } from '@vd/kit/injectViewId';
import { Fragment } from 'react';
import { View } from 'react-native';
import { ListingTypeFilters } from './ListingTypeFilters';

export interface FilterOption {
  /** Holds the name of a group, as the server words it. */
  name?: string;
  value?: number;
}

interface Props {
  isVisible: boolean;
  title: string;
  filterOptions: FilterOption[];
  selectedCta?: ListingTypeFilters;
  onSelect: (filter: ListingTypeFilters) => void;
  onClose: () => void;
}

const groups = Object.values(ListingTypeFilters);

/** Chooses the group of listings that the summary shows. */
export function ListingFilterModal({
  isVisible,
  title,
  filterOptions,
  selectedCta,
  onSelect,
  onClose,
}: Props) {
  const { formatMessage } = useLocalize();

  const labelOf = (id: ListingTypeFilters) => {
    const label = formatMessage({ id });
    const option = filterOptions.find(({ name }) => name?.includes(label));
    return option ? `${label} (${formatNumber(option.value ?? 0)})` : label;
  };
  const select = (value?: string) => {
    const group = groups.find((known) => known === value);
    if (!group) return;
    onSelect(group);
    onClose();
  };

  return (
    <BottomModalView
      id="listing-filter-modal"
      isVisible={isVisible}
      title={title}
      bodyStyle={{ padding: 0 }}
      onClosePress={onClose}
      onBackButtonPress={onClose}
      onDismiss={onClose}
    >
      <View {...injectViewId('listing-filter-modal-content')}>
        <RadioGroup<string | undefined> value={selectedCta} onValueChange={select}>
          {groups.map((group, place) => (
            <Fragment key={group}>
              {place > 0 && <Divider />}
              <RadioGroup.Radio value={group} {...injectViewId(`listing-filter-option-${place}`)}>
                <RadioGroup.Radio.Label>{labelOf(group)}</RadioGroup.Radio.Label>
              </RadioGroup.Radio>
            </Fragment>
          ))}
        </RadioGroup>
      </View>
    </BottomModalView>
  );
}
