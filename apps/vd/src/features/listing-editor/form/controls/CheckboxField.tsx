import { Checkbox } from '@vd/kit/Checkbox';
import { FieldLayout } from '@vd/kit/layouts/FieldLayout';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { FieldControlProps } from '../FieldControlProps';
import { useFocusHandle } from '../useFocusHandle';
import { useFormStyles } from '../useFormStyles';

/** Something that holds for a listing, or does not. */
export function CheckboxField({
  id,
  errorFieldID,
  field,
  value,
  error,
  infoText,
  isEditable = true,
  onValueChange,
  withBottomMargin = true,
  ref,
}: FieldControlProps) {
  const styles = useFormStyles().field;
  useFocusHandle(ref);
  const isChecked = !!value;
  return (
    <FieldLayout
      errorFieldID={errorFieldID}
      error={error}
      infoText={field.infoText || infoText}
      withBottomMargin={withBottomMargin}
    >
      <Touchable
        id={id}
        accessibilityRole="checkbox"
        accessibilityLabel={field.label}
        aria-checked={isChecked}
        disabled={!isEditable}
        onPress={() => onValueChange(!isChecked)}
        style={styles.checkRow}
      >
        <Checkbox type={Checkbox.types.Square} isChecked={isChecked} disabled />
        <Text type={Text.types.BodyRegular2} style={styles.checkTitle}>
          {field.label}
        </Text>
      </Touchable>
    </FieldLayout>
  );
}
