import { succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { openingAtom } from '../../base/flowAtom';
import { nkvPackageAppEnabledAtom } from '../../base/parameterAtoms';
import { LoadEntitlementsUseCase } from './LoadEntitlementsUseCase';

const entitlementsResultAtom = atomWithResult((invoke, get) => {
  get(openingAtom);
  return invoke(LoadEntitlementsUseCase, { nkvPackageAppEnabled: get(nkvPackageAppEnabledAtom) });
});

/** What the agent's package holds for the wizard; nothing until it is known. */
export const listingCreationEntitlementsAtom = atom(
  (get) => succeededOr(get(entitlementsResultAtom), undefined)?.products?.listingCreation,
);
