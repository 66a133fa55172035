import type { FieldName, ListingCreationEntity } from '@core/local-database';
import { atom } from 'jotai';
import { listingAtom } from '../../../draft/listingAtoms';
import { fieldVisibiltyFamily } from '../../../draft/state';

/** What the draft says in a field, and whether the field applies to it. */
export const answerAtomOf = <Field extends FieldName & keyof ListingCreationEntity>(field: Field) =>
  atom((get) => ({
    value: get(listingAtom)?.[field],
    isFieldVisible: get(fieldVisibiltyFamily(field)),
  }));
