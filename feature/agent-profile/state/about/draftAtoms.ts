import { agentAtom } from '@core/usecase';
import { atom, type WritableAtom } from 'jotai';
import { agentProfileAtom } from '../profileAtoms';
import { eachNetwork, networks, type SocialLinks } from './networks';
import { selectedLanguagesAtom } from './selectedLanguagesAtoms';

const typedDescriptionAtom = agentAtom<string | undefined>(undefined);
/** Those alone that were typed: an earlier save may still bring the others. */
const typedLinksAtom = agentAtom<Partial<SocialLinks>>({});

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

export const socialLinksAtom: WritableAtom<SocialLinks, [SocialLinks], void> = atom(
  (get) => ({ ...get(originalDataAtom).socialLinks, ...get(typedLinksAtom) }),
  (get, set, links) => {
    const shown = get(socialLinksAtom);
    const changed = networks.filter(({ key }) => links[key] !== shown[key]);
    const typed = Object.fromEntries(changed.map(({ key }) => [key, links[key]]));
    set(typedLinksAtom, { ...get(typedLinksAtom), ...typed });
  },
);

/** The agent's languages as the editor has them. */
export const languagesAtom = selectedLanguagesAtom;

/** Forgets what was typed. */
export const resetAboutDetailsDraftAtom = atom(null, (_, set) => {
  set(typedDescriptionAtom, undefined);
  set(typedLinksAtom, {});
});
