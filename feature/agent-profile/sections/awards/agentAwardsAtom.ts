import dayjs from 'dayjs';
import { atom } from 'jotai';
import { agentProfileAtom } from '../../state/profileAtoms';

export const agentAwardsAtom = atom((get) =>
  get(agentProfileAtom)?.agentAwards?.map((award) => ({
    ...award,
    id: String(award.id),
    date: getFormattedDateForAwards(award.issuedMonth, award.issuedYear),
  })),
);

/** The month of an award, in English everywhere. Without its month the year remains. */
function getFormattedDateForAwards(month?: number, year?: number) {
  if (!month || !year) return String(year ?? '');
  return dayjs(new Date(year, month - 1))
    .locale('en')
    .format('MMM YYYY');
}
