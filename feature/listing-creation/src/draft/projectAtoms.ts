import { succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { EMPTY } from 'rxjs';
import { addressOf } from '../data/project/addressOf';
import { LoadProjectDetailsUseCase } from '../data/project/LoadProjectDetailsUseCase';
import { listingAtom } from './listingAtoms';
import { currentLocaleResultAtom } from './resultAtoms';

const projectIdAtom = atom((get) => get(listingAtom)?.projectId);

const projectDetailsResultAtom = atomWithResult((invoke, get) => {
  const projectId = get(projectIdAtom);
  const locale = succeededOr(get(currentLocaleResultAtom), 'en');
  return projectId ? invoke(LoadProjectDetailsUseCase, { projectId, locale }) : EMPTY;
});

/** The project that was chosen for the draft. */
export const projectDetailsAtom = atom((get) =>
  succeededOr(get(projectDetailsResultAtom), undefined),
);

/** The address of that project at which the property lies. */
export const primaryAddressAtom = atom((get) => {
  const project = get(projectDetailsAtom);
  return project && addressOf(project, get(listingAtom)?.projectLocationId);
});
