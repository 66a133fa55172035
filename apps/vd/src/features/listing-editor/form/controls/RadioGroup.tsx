import { FieldLayout } from '@vd/kit/layouts/FieldLayout';
import { RadioButtonGroup } from '../../components/RadioButtonGroup';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';
import { chosenCode } from './choices';

/** One of a few options, one below the other. */
export function RadioGroup({
  id,
  errorFieldID,
  field,
  value,
  data,
  error,
  infoText,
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
      subTitle={infoText}
      error={error}
      infoText={field.infoText}
      withBottomMargin={withBottomMargin}
    >
      <RadioButtonGroup
        id={id}
        value={chosenCode(value, field)}
        options={data}
        onValueChange={onValueChange}
      />
    </FieldLayout>
  );
}
