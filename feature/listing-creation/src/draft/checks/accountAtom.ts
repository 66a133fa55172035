import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { currentUserResultAtom } from '../resultAtoms';

/** For whom the agent lists. */
export const accountAtom = atom((get) => {
  const user = succeededOr(get(currentUserResultAtom), undefined);
  return {
    isCorporate: user?.accountType === 'CORPORATE',
    isDeveloper: user?.accountSubType === 'DEVELOPER',
  };
});
