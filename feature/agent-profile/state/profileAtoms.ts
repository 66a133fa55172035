import { Loading, succeededOr } from '@core/result';
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import type { CoverMedia } from '../data/storedForms';
import { convertYoutubeUrlToEmbedLink } from '../links';
import { LoadAgentProfileUseCase } from './LoadAgentProfileUseCase';
import { agentIdAtom } from './rootAtoms';

const loadsAtom = atom(0);

/** Loads the profile again, as after a failure. */
export const loadActionAtom = atom(null, (_, set) => set(loadsAtom, (loads) => loads + 1));

/** The profile, now and after every change. Its first reader begins to load it. */
export const agentProfileResultAtom = atomWithResult(
  (invoke, get) => {
    get(loadsAtom);
    return invoke(LoadAgentProfileUseCase, get(agentIdAtom));
  },
  { initialValue: Loading },
);

/** The profile itself, once there is one. */
export const agentProfileAtom = atom((get) => succeededOr(get(agentProfileResultAtom), undefined));

export const operatesInDetailsAtom = atom((get) => {
  const { hdbEstates, regions } = get(agentProfileAtom)?.operatesIn ?? {};
  return { hdbEstates, regions };
});

export const specialisationDetailsAtom = atom((get) => ({
  services: get(agentProfileAtom)?.services,
}));

export const skillsDetailsAtom = atom((get) => ({
  agentSkills: get(agentProfileAtom)?.agentSkills,
}));

export const agentNameAtom = atom((get) => {
  const { firstName = '', lastName = '' } = get(agentProfileAtom) ?? {};
  return `${firstName} ${lastName}`.trim();
});

export const agentEmailAtom = atom((get) => get(agentProfileAtom)?.emailId);
export const packageTypeAtom = atom((get) => get(agentProfileAtom)?.packageType);

/** The cover. An empty one shows the personal video that older profiles link to. */
export const carouselMediaAtom = atom((get): CoverMedia[] | null | undefined => {
  const { backgroundMedia, personalVideoLinkLegacy } = get(agentProfileAtom) ?? {};
  const mediaUrl = convertYoutubeUrlToEmbedLink(personalVideoLinkLegacy ?? '');
  if (backgroundMedia?.length !== 0 || !mediaUrl) return backgroundMedia;
  return [
    {
      id: 1,
      mediaId: 0,
      agentId: 0,
      isPrimary: 1,
      sortOrder: 1,
      mediaUrl,
      mediaType: '',
      mediaClass: '',
      mimeType: '',
      thumbnail: '',
      originalFileUrl: '',
    },
  ];
});
