import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { profileUseCase } from '../../data/profileUseCase';
import { catalogueAtoms } from '../../state/catalogueAtoms';
import { editorDraftAtom } from '../../state/editorDraftAtom';
import { operatesInDetailsAtom } from '../../state/profileAtoms';
import { LevelCode } from './LevelCode';

const levelAtom = (list: 'regions' | 'hdbEstates') => {
  const draftAtom = editorDraftAtom<string[]>();
  return atom(
    (get) => {
      const areas: { id?: string; code: string }[] = get(operatesInDetailsAtom)[list] ?? [];
      return get(draftAtom) ?? areas.flatMap(({ id, code }) => code || id || []);
    },
    (_, set, ids: string[]) => set(draftAtom, ids),
  );
};

/** The chosen areas of each list: as the editor has them, or else as they are on the profile. */
const selectedIdsAtoms = {
  [LevelCode.Regions]: levelAtom('regions'),
  [LevelCode.HdbEstates]: levelAtom('hdbEstates'),
};
export const selectedOperateIdsAtomFamily = (levelCode: LevelCode) => selectedIdsAtoms[levelCode];

export const GetHdbEstatesUseCase = profileUseCase((repository) => repository.fetchHdbEstates());

export const [fetchEstatesAtom, estatesResultAtom, estatesAtom] = catalogueAtoms((invoke) =>
  invoke(GetHdbEstatesUseCase),
);

export const UpdateRegionsUseCase = profileUseCase(
  (repository, regions: string[]) => repository.updateRegions(regions),
  { isLoadingFirst: false, contextOf: (regions) => ({ regions }) },
);

export const [updateRegionsActionAtom, updateRegionsResultAtom] = requestAtoms(
  (invoke, { regionCodes }: { regionCodes: string[] }) => invoke(UpdateRegionsUseCase, regionCodes),
);

export const UpdateHdbEstatesUseCase = profileUseCase(
  (repository, hdbEstatesCodes: string[]) => repository.updateHdbEstates(hdbEstatesCodes),
  { isLoadingFirst: false, contextOf: (hdbEstatesCodes) => ({ hdbEstatesCodes }) },
);

export const [updateHdbEstatesActionAtom, updateHdbEstatesResultAtom] = requestAtoms(
  (invoke, { hdbEstatesCodes }: { hdbEstatesCodes: string[] }) =>
    invoke(UpdateHdbEstatesUseCase, hdbEstatesCodes),
);
