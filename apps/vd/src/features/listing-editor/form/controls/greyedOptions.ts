import type { RadioOption } from '@vd/kit/radio-button';
import type { FieldAttributes } from '../../fields/FieldRecord';
import type { ReferenceDataItem } from '../../reference-data/ReferenceDataItem';
import { TypeOfAttributes } from '../../rules/editorEnums';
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
