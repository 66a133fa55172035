import { atom } from 'jotai';
import { withScheme } from '../../links';
import { descriptionAtom, languagesAtom, originalDataAtom, socialLinksAtom } from './draftAtoms';
import { networks, type SocialLinks } from './networks';
import { type LanguageItem, profileLanguagesAtom } from './selectedLanguagesAtoms';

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

interface AboutDetails {
  description: string;
  socialLinks: SocialLinks;
  languages: LanguageItem[];
}

interface Comparison {
  current: AboutDetails;
  original: AboutDetails;
  profileLanguageIds: number[];
}

interface Payload {
  aboutYou?: string;
  socialProfiles?: Record<string, string>;
  languageIds?: number[];
}

const normalizeString = (value?: string | null) => value?.trim() ?? '';

/** The same for the same ids, in whichever order. */
const fingerprintOf = (ids: number[]) => [...ids].sort((a, b) => a - b).join();

/** Only what the agent has changed. */
function buildAboutDetailsPayload({ current, original, profileLanguageIds }: Comparison) {
  const linkOf = (details: AboutDetails, key: keyof SocialLinks) =>
    withScheme(normalizeString(details.socialLinks[key]));
  const languageIds = current.languages.map(({ id }) => id);

  const payload: Payload = {};
  if (current.description !== original.description) payload.aboutYou = current.description;
  if (networks.some(({ key }) => linkOf(current, key) !== linkOf(original, key))) {
    payload.socialProfiles = Object.fromEntries(
      networks.map(({ key, field }) => [field, linkOf(current, key)]),
    );
  }
  if (fingerprintOf(languageIds) !== fingerprintOf(profileLanguageIds)) {
    payload.languageIds = languageIds;
  }
  return { payload, hasChanges: Object.keys(payload).length > 0 };
}
