import { Loading, succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { profileUseCase } from '@feature/agent-profile/data/profileUseCase';
import { atom } from 'jotai';

export const GetAllLanguagesUseCase = profileUseCase((repository) => repository.getAllLanguages(), {
  isLoadingFirst: false,
});

const fetchesAtom = atom(0);

/** Fetches the languages to choose from again. */
export const fetchLanguagesActionAtom = atom(
  (get) => get(fetchesAtom),
  (_, set) => set(fetchesAtom, (fetches) => fetches + 1),
);

export const languagesResultAtom = atomWithResult(
  (invoke, get) => {
    get(fetchesAtom);
    return invoke(GetAllLanguagesUseCase);
  },
  { initialValue: Loading },
);

/** Every language that there is to choose from. */
export const languagesAtom = atom(
  (get) => succeededOr(get(languagesResultAtom), undefined)?.data ?? [],
);

export const languagesLoadingAtom = atom((get) => get(languagesResultAtom)?.status === 'loading');
