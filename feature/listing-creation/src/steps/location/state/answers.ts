import type { FieldName, ListingCreationEntity } from '@core/local-database';
import { type Atom, atom } from 'jotai';
import { listingAtom } from '../../../draft/listingAtoms';
import { fieldVisibiltyFamily } from '../../../draft/state';
import type { Code } from './subjects';

/** An answer that was taken back is not checked before the agent goes on. */
export const isFilled = (value: Code) => Boolean(value?.trim());

/** What a field holds, without what else is known of it. */
export const valueIn = <Value>(fieldAtom: Atom<{ value: Value }>) =>
  atom((get) => get(fieldAtom).value);

/** What the draft says in a field, and whether the field applies to it. */
export const answerAtomOf = <Field extends FieldName & keyof ListingCreationEntity>(field: Field) =>
  atom((get) => ({
    value: get(listingAtom)?.[field],
    isFieldVisible: get(fieldVisibiltyFamily(field)),
  }));

/** Whether the draft lies in a project that was chosen from the known ones. */
export const isProjectVerifiedAtom = atom((get) => get(listingAtom)?.projectIsVerified === true);
