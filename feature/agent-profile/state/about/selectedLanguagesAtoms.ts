import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import { agentProfileAtom } from '../profileAtoms';

export interface LanguageItem {
  id: number;
  name: string;
  code?: string;
}

/** The languages on the profile. */
export const profileLanguagesAtom = atom((get): LanguageItem[] =>
  (get(agentProfileAtom)?.agentLanguages ?? []).map(({ languageId, language }) => ({
    id: languageId,
    name: language,
    code: language,
  })),
);

const chosenAtom = agentAtom<LanguageItem[] | undefined>(undefined);

/** The languages that the agent chose last, or else those on the profile. */
export const selectedLanguagesAtom = atom(
  (get) => get(chosenAtom) ?? get(profileLanguagesAtom),
  (_, set, languages: LanguageItem[] | undefined) => set(chosenAtom, languages),
);

export const selectedLanguageIdsAtom = atom((get) =>
  get(selectedLanguagesAtom).map(({ id }) => String(id)),
);
