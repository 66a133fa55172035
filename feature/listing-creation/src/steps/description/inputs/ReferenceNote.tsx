import { fieldOf } from '../../../kit/fields/fieldOf';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { TextInputField } from './TextInputField';
import { referenceNoteField } from './textFields';

const ReferenceNoteInput = () => (
  <TextInputField options={referenceNoteField} hint={useStepTexts()('reference_note_help')} />
);

/** For the agent alone. */
export const ReferenceNote = fieldOf(ReferenceNoteInput, referenceNoteField);
