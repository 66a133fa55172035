import { TypeOfAttributes } from '@vd/domain/reference-data/editorEnums';
import type { ReferenceDataItem } from '@vd/domain/reference-data/ReferenceDataItem';
import type { RadioOption } from '../../components/RadioButton';
import type { FieldAttributes } from '../../fields/FieldRecord';
import { attributeValue } from '../attributeValue';

/** The options, with the one that the rules take away out of reach. */
export function greyedOptions(
  options: readonly ReferenceDataItem[] = [],
  attributes?: FieldAttributes,
): readonly RadioOption[] {
  const disabled = attributeValue(attributes, TypeOfAttributes.Disabled);
  if (!disabled) return options;
  return options.map((option) =>
    option.code === disabled ? { ...option, isDisabled: true } : option,
  );
}
