import { atom } from 'jotai';
import type { GoOn } from '../state/nextOf';
import { galleryModuleValidationAtom } from './galleryValidation';

/** True while too few photos hold the agent back. */
export const nextActionResultAtom = atom((get) => !get(galleryModuleValidationAtom).isValid);

export const nextActionAtom = atom(null, (get, _set, goOn?: GoOn) => {
  if (!get(nextActionResultAtom)) goOn?.();
});
