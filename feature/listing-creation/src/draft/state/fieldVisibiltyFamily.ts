import type { FieldName } from '@core/local-database';
import { succeededOr } from '@core/result';
import { type Atom, atom } from 'jotai';
import { isFieldVisible } from '../../data/rules/isFieldVisible';
import { listingCreationConfigAtom } from '../resultAtoms';
import { ruledAnswersAtom } from './ruledAnswersAtom';

const flags = new Map<FieldName, Atom<boolean>>();

const flagOf = (field: FieldName) =>
  atom((get) => {
    const config = succeededOr(get(listingCreationConfigAtom), undefined);
    return isFieldVisible(field, get(ruledAnswersAtom), config);
  });

/** The flag of each field: whether the draft has loaded and the market asks for the field. */
export function fieldVisibiltyFamily(field: FieldName) {
  const flag = flags.get(field) ?? flagOf(field);
  flags.set(field, flag);
  return flag;
}
