import { CalendarInSheet } from '@core/sheets/CalendarInSheet';
import type { Field } from './Field';
import { FieldFrame } from './FieldFrame';
import { getMinimumDate } from './getMinimumDate';
import { morningOf } from './morningOf';
import { useField } from './useField';

/** A day from tomorrow on. */
export function DateField(options: Field<Date>) {
  const { name, value, setValue, isEditable, hasError, error } = useField(options);
  return (
    <FieldFrame fieldName={options.field} hasError={hasError}>
      <CalendarInSheet
        inputTitle={name}
        inputHelpText={error}
        inputDisabled={!isEditable}
        hasError={hasError}
        selectedDates={value ? [value] : []}
        minDate={getMinimumDate()}
        onDatesChange={([date]) => date && setValue(morningOf(date))}
        testID={options.testID}
      />
    </FieldFrame>
  );
}
