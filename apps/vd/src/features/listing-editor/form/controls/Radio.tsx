import { FieldLayout } from '@vd/kit/layouts/FieldLayout';
import { RadioButton } from '../../components/RadioButton';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';
import { chosenCode, greyedOptions } from './choices';
import { useBottomSpace } from './useBottomSpace';

/** One of a few options, side by side. */
export function Radio({
  id,
  errorFieldID,
  field,
  value,
  data,
  attributes,
  error,
  isEditable,
  onValueChange,
  showTitle = true,
  withBottomMargin = true,
  ref,
}: FieldControlProps) {
  useFocusHandle(ref);
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      title={showTitle ? field.label : undefined}
      error={error}
      infoText={field.infoText}
      style={useBottomSpace(withBottomMargin, attributes)}
    >
      <RadioButton
        id={id}
        value={chosenCode(value, field)}
        options={greyedOptions(data, attributes)}
        onValueChange={onValueChange}
        isEditable={isEditable}
      />
    </FieldLayout>
  );
}
