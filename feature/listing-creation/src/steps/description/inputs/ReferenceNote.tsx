import { TextField } from '@tessel/text-field';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { TextInputField } from './TextInputField';
import { referenceNoteField } from './textFields';

const ReferenceNoteInput = () => {
  const t = useStepTexts();
  return (
    <TextInputField
      options={referenceNoteField}
      renderHelp={() => (
        <TextField.HelperLayout.HelpText>
          {t('reference_note_help')}
        </TextField.HelperLayout.HelpText>
      )}
    />
  );
};

/** For the agent alone. */
export const ReferenceNote = fieldOf(ReferenceNoteInput, referenceNoteField);
