import {
  CheckBoxListItemWrapper,
  type MultiSelectItem,
  SearchableMultiSelect,
} from '../../kit/multi-select';

interface Props {
  items: MultiSelectItem[];
  selectedIds?: string[];
  onSelectionChange: (ids: string[]) => void;
}

/** Areas to tick. */
export const SelectableOperatesIn = ({ items, selectedIds = [], onSelectionChange }: Props) => (
  <SearchableMultiSelect>
    <SearchableMultiSelect.List>
      <CheckBoxListItemWrapper
        items={items}
        checkboxConfig={{ defaultValues: selectedIds, onChange: onSelectionChange }}
      />
    </SearchableMultiSelect.List>
  </SearchableMultiSelect>
);
