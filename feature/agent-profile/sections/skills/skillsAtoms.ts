import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { profileUseCase } from '../../data/profileUseCase';
import { catalogueAtoms } from '../../state/catalogueAtoms';
import { editorDraftAtom } from '../../state/editorDraftAtom';
import { skillsDetailsAtom } from '../../state/profileAtoms';

export const GetAllSkillsUseCase = profileUseCase((repository) => repository.fetchAllSkills());

export const UpdateSkillsUseCase = profileUseCase(
  (repository, skillIds: string[]) => repository.updateSkills(skillIds),
  { isLoadingFirst: false, contextOf: (skillIds) => ({ skillIds }) },
);

export const [triggerFetchSkillsAtom, skillsResultAtom, skillsAtom, skillsLoadingAtom] =
  catalogueAtoms((invoke) => invoke(GetAllSkillsUseCase));

const draftAtom = editorDraftAtom<string[]>();

/** As the editor has them, or else as they are on the profile. */
export const selectedSkillsIdsAtom = atom(
  (get) =>
    get(draftAtom) ??
    get(skillsDetailsAtom).agentSkills?.map(({ skillsId }) => String(skillsId)) ??
    [],
  (_, set, ids: string[]) => set(draftAtom, ids),
);

export const [updateSkillsActionAtom, updateSpecializationsResultAtom] = requestAtoms(
  (invoke, { skillIds }: { skillIds: string[] }) => invoke(UpdateSkillsUseCase, skillIds),
);
