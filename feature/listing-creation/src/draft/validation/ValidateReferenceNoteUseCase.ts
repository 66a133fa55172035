import { FieldName } from '@core/local-database';
import { validatorOf } from './validatorOf';

export class EmptyReferenceNote extends Error {}
export const ValidateReferenceNoteUseCase = validatorOf(
  FieldName.ReferenceNote,
  ({ referenceNote }) => !referenceNote && new EmptyReferenceNote(),
);
