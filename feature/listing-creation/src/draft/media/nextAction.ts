import { atom } from 'jotai';
import { galleryModuleValidationAtom } from './galleryValidation';

/** True while too few photos hold the agent back. */
export const nextActionResultAtom = atom((get) => !get(galleryModuleValidationAtom).isValid);

export const nextActionAtom = atom(null, (get, _set, goOn?: () => void) => {
  if (!get(nextActionResultAtom)) goOn?.();
});
