import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { currentUserResultAtom } from '../../draft/resultAtoms';

/** What the agent's package is called. */
export const packageNameAtom = atom((get) => {
  const agent = succeededOr(get(currentUserResultAtom), undefined);
  return agent?.packageInfoDescription || agent?.packageInfoCode || '';
});
