import { SingleChips } from '@tessel/selection';
import type { Field } from './Field';
import { FieldChoices } from './FieldChoices';
import { FieldFrame } from './FieldFrame';
import { useField } from './useField';

const answers = [
  { answer: true, text: 'yes' },
  { answer: false, text: 'no' },
];

/** A question about the listing. */
export function YesNoField(options: Field<boolean>) {
  const { t, name, note, value, setValue, isEditable, hasError, error } = useField({
    errorOf: (_finding, translate) => translate('yes_no_error'),
    ...options,
  });
  return (
    <FieldFrame fieldName={options.field} hasError={hasError}>
      <FieldChoices title={name} note={note} error={error} testID={options.testID}>
        <SingleChips value={value} onSelectionChange={(chip) => setValue(chip.value === true)}>
          {answers.map(({ answer, text }) => (
            <SingleChips.View
              key={text}
              value={answer}
              disabled={!isEditable}
              testID={`${options.testID}-chip-${text}`}
            >
              <SingleChips.View.Label>{t(text)}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </FieldChoices>
    </FieldFrame>
  );
}
