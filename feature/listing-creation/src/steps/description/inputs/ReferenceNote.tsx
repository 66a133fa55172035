import { fieldOf } from '../../../kit/fields/fieldOf';
import { TextInputField } from './TextInputField';
import { referenceNoteField } from './textFields';

const ReferenceNoteInput = () => <TextInputField options={referenceNoteField} />;

/** For the agent alone. */
export const ReferenceNote = fieldOf(ReferenceNoteInput, referenceNoteField);
