import { atom } from 'jotai';
import { agentProfileAtom } from '../../state/profileAtoms';
import { getFormattedDateForAwards } from './getFormattedDateForAwards';

export const agentAwardsAtom = atom((get) =>
  get(agentProfileAtom)?.agentAwards?.map((award) => ({
    ...award,
    id: String(award.id),
    date: getFormattedDateForAwards(award.issuedMonth, award.issuedYear),
  })),
);
