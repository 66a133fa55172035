import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import { agentProfileAtom } from '../profileAtoms';
import { eachNetwork, type SocialLinks } from './networks';
import { selectedLanguagesAtom } from './selectedLanguagesAtoms';

const typedDescriptionAtom = agentAtom<string | undefined>(undefined);
const typedLinksAtom = agentAtom<SocialLinks | undefined>(undefined);

/** What the editor starts from. */
export const originalDataAtom = atom((get) => {
  const { aboutYou = '', socialProfile } = get(agentProfileAtom) ?? {};
  return {
    description: aboutYou,
    socialLinks: eachNetwork(({ field }) => socialProfile?.[field] ?? ''),
    languages: get(selectedLanguagesAtom),
  };
});

export const descriptionAtom = atom(
  (get) => get(typedDescriptionAtom) ?? get(originalDataAtom).description,
  (_, set, description: string) => set(typedDescriptionAtom, description),
);

export const socialLinksAtom = atom(
  (get) => get(typedLinksAtom) ?? get(originalDataAtom).socialLinks,
  (_, set, links: SocialLinks) => set(typedLinksAtom, links),
);

/** The agent's languages as the editor has them. */
export const languagesAtom = selectedLanguagesAtom;

/** Forgets what was typed. */
export const resetAboutDetailsDraftAtom = atom(null, (_, set) => {
  set(typedDescriptionAtom, undefined);
  set(typedLinksAtom, undefined);
});
