import type { ListingCreationEntity } from '@core/local-database';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { steadyAtom } from '../../base/steadyAtom';
import { listingAtom } from '../listingAtoms';
import { listingCreationConfigAtom } from '../resultAtoms';

/** The answers on which the market's rules for other fields depend. */
const ruledFieldsAtom = atom((get) => {
  const config = succeededOr(get(listingCreationConfigAtom), []);
  const maps = config.flatMap((rule) => [
    rule.dependencyMap,
    rule.excludedFromMap,
    rule.readOnlyMap,
  ]);
  const fields = new Set(maps.flatMap((map) => Object.keys(map ?? {})));
  return [...fields] as (keyof ListingCreationEntity)[];
});

/**
 * The answers on which it depends what the steps show and what can be changed. With every letter the
 * draft is another one; these are the same, and nothing has to be worked out again.
 */
export const ruledAnswersAtom = steadyAtom((get) => {
  const draft = get(listingAtom);
  const fields = get(ruledFieldsAtom);
  return draft && Object.fromEntries(fields.map((field) => [field, draft[field]]));
});
