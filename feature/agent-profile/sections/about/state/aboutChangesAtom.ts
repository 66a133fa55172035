import { atom } from 'jotai';
import { buildAboutDetailsPayload } from './buildAboutDetailsPayload';
import { descriptionAtom, languagesAtom, originalDataAtom, socialLinksAtom } from './draftAtoms';
import { profileLanguagesAtom } from './selectedLanguagesAtoms';

/** What the editor has to send. */
export const aboutChangesAtom = atom((get) =>
  buildAboutDetailsPayload({
    current: {
      description: get(descriptionAtom),
      socialLinks: get(socialLinksAtom),
      languages: get(languagesAtom),
    },
    original: get(originalDataAtom),
    profileLanguageIds: get(profileLanguagesAtom).map(({ id }) => id),
  }),
);
