import { atom } from 'jotai';
import { listingAtom } from '../../../draft/listingAtoms';

/** Whether the draft lies in a project that was chosen from the known ones. */
export const isProjectVerifiedAtom = atom((get) => get(listingAtom)?.projectIsVerified === true);
