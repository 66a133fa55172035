import { atom } from 'jotai';
import { applyMaskingToString } from '../../applyMaskingToString';
import { agentProfileAtom } from '../../state/profileAtoms';

/** What the profile says of the agent. */
export const aboutDetailsAtom = atom((get) => {
  const profile = get(agentProfileAtom);
  if (!profile) return {};
  const { firstName, lastName, reviewsAndRatings, workingSince, agentLanguages, socialProfile } =
    profile;
  return {
    firstName,
    lastName,
    totalTransactions: profile.transactionHistory?.total,
    reviewsAndRatings,
    workingSince,
    agentLanguages,
    socialProfile,
    aboutYou: applyMaskingToString(profile.aboutYou, [], ['line']),
  };
});
