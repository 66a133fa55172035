import { BuildProfile } from '@core/env';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { buildProfileResultAtom } from '../resultAtoms';

/** The running build; Singapore until it is known. */
export const buildProfileAtom = atom((get) =>
  succeededOr(get(buildProfileResultAtom), BuildProfile.Singapore),
);
