import type { FieldName } from '@core/local-database';
import { type Atom, atom, useAtomValue } from 'jotai';
import type { ComponentType } from 'react';
import { fieldVisibiltyFamily } from '../../fields/state';

/**
 * A field of the step. Where it does not apply it draws nothing, and still stores what other fields
 * set: `resultAtoms` are read all the time.
 */
export function fieldOf(field: FieldName, resultAtoms: Atom<unknown>[], Control: ComponentType) {
  const resultsAtom = atom((get) => resultAtoms.map(get));
  return function Field() {
    useAtomValue(resultsAtom);
    return useAtomValue(fieldVisibiltyFamily(field)) ? <Control /> : null;
  };
}
