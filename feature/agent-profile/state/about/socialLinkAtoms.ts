import { agentAtom } from '@core/usecase';
import { atom } from 'jotai';
import { socialLinksAtom } from './draftAtoms';
import { eachNetwork, type NetworkKey, networks } from './networks';

export { socialLinksAtom };

/** What is wrong with each typed link. */
const errorsAtom = agentAtom(eachNetwork(() => ''));
export const socialLinksErrorsReadAtom = atom((get) => get(errorsAtom));

/** An error of a link that is empty by now does not count. */
export const hasValidationErrorsAtom = atom((get) => {
  const links = get(socialLinksAtom);
  const errors = get(errorsAtom);
  return networks.some(({ key }) => links[key] && errors[key]);
});

interface LinkChange {
  platform: NetworkKey;
  value: string;
  error: string;
}

export const updateSocialLinkFieldAtom = atom(
  null,
  (get, set, { platform, value, error }: LinkChange) => {
    set(socialLinksAtom, { ...get(socialLinksAtom), [platform]: value });
    set(errorsAtom, { ...get(errorsAtom), [platform]: error });
  },
);
