import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { filterViewModelOf } from '../criteria/FilterViewModel';
import type { FieldType } from '../criteria/filters/FilterDescriptor';
import { TypeSelectionField } from '../property-type/TypeSelectionField';
import { MultiChips, MultiChipsSingleSelect } from './Chips';
import { DistanceSelectionField } from './DistanceSelectionField';
import {
  ExpandableMultiChips,
  ExpandableMultiChipsSingleSelect,
  ExpandableMultiInputField,
  ExpandableMultilineTextInput,
  ExpandableRadio,
} from './ExpandableFields';
import { FieldFrame } from './FieldFrame';
import { FilterField } from './FilterField';
import { MultiInput } from './MultiInput';
import { SelectionField } from './SelectionField';
import { ToggleSelectionField } from './ToggleSelectionField';
import { type FieldProps, useField } from './useField';

/** A control below its title. */
const titled = (Field: ComponentType<FieldProps>) => (props: FieldProps) => (
  <FieldFrame title={useField(props.element).title}>
    <Field {...props} />
  </FieldFrame>
);

const fields: Record<FieldType, ComponentType<FieldProps>> = {
  selection: SelectionField,
  search: FilterField,
  'type-selection': TypeSelectionField,
  'distance-selection': DistanceSelectionField,
  'multi-input': titled(MultiInput),
  'multi-chips': titled(MultiChips),
  'multi-chips-single-select': titled(MultiChipsSingleSelect),
  toggle: ToggleSelectionField,
  'expandable-multi-input': ExpandableMultiInputField,
  'expandable-multi-chips': ExpandableMultiChips,
  'expandable-multi-chips-single-select': ExpandableMultiChipsSingleSelect,
  'expandable-radio': ExpandableRadio,
  'expandable-multiline-text-input': ExpandableMultilineTextInput,
};

/**
 * A field of the criteria form while its condition holds. Hidden, it keeps no criteria; shown with
 * none, it begins with its default.
 */
export const CriteriaField = observer(({ element }: FieldProps) => {
  const viewModel = filterViewModelOf(useStore());
  const { attributeId, conditionKey, viewAttributes } = element;
  const { isShow, defaultValue } = viewAttributes;
  const isVisible = viewModel.isConditionMatch(conditionKey, isShow);
  const isEmpty = viewModel.isEmptyField(attributeId.slice(0, 1));

  useEffect(() => {
    if (!isVisible) viewModel.resetValue(attributeId);
    else if (isEmpty && defaultValue) viewModel.updateValue(defaultValue, attributeId[0] ?? '');
  }, [viewModel, isVisible, isEmpty, attributeId, defaultValue]);

  const Field = fields[element.type];
  return isVisible && <Field element={element} />;
});
