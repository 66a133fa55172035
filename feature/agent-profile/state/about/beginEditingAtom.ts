import { atom } from 'jotai';
import { resetAboutDetailsDraftAtom, socialLinksAtom } from './draftAtoms';
import { networks } from './networks';
import { selectedLanguagesAtom } from './selectedLanguagesAtoms';
import { updateSocialLinkFieldAtom } from './socialLinkAtoms';

/** The editor opens with what the profile holds, not with what was left in it the last time. */
export const beginEditingAtom = atom(null, (get, set) => {
  for (const { key } of networks) {
    set(updateSocialLinkFieldAtom, { platform: key, value: get(socialLinksAtom)[key], error: '' });
  }
  set(resetAboutDetailsDraftAtom);
  set(selectedLanguagesAtom, undefined);
});
