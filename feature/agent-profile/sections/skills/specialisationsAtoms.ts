import { agentAtom, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { profileUseCase } from '../../data/profileUseCase';
import { catalogueAtoms } from '../../state/catalogueAtoms';
import { specialisationDetailsAtom } from '../../state/profileAtoms';

export const GetAllSpecializationsUseCase = profileUseCase((repository) =>
  repository.getAllSpecializations(),
);

export const UpdateSpecializationsUseCase = profileUseCase(
  (repository, specializationIds: string[]) => repository.updateSpecializations(specializationIds),
  { isLoadingFirst: false, contextOf: (specializationIds) => ({ specializationIds }) },
);

export const [
  triggerFetchSpecialisationsAtom,
  specialisationsResultAtom,
  specialisationsAtom,
  specialisationsLoadingAtom,
] = catalogueAtoms((invoke) => invoke(GetAllSpecializationsUseCase));

/** Stays when the editor closes: the agent finds there what was not saved. */
const draftAtom = agentAtom<string[] | null>(null);

/** As the editor has them, or else, and once null is written, as they are on the profile. */
export const selectedSpecialisationIdsAtom = atom(
  (get) =>
    get(draftAtom) ?? get(specialisationDetailsAtom).services?.map(({ id }) => String(id)) ?? [],
  (_, set, ids: string[] | null) => set(draftAtom, ids),
);

export const [updateSpecializationsActionAtom, updateSpecializationsResultAtom] = requestAtoms(
  (invoke, { specializationIds }: { specializationIds: string[] }) =>
    invoke(UpdateSpecializationsUseCase, specializationIds),
);
