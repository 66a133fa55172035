import { marketOf } from '@core/env';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { currentUserResultAtom } from './resultAtoms';
import { buildProfileAtom } from './state/buildProfileAtom';

/** An agent with an account on both Malaysian portals chooses where to post. */
export const shouldShowPlatformPostingAtom = atom((get) => {
  const user = succeededOr(get(currentUserResultAtom), undefined);
  return marketOf(get(buildProfileAtom)) === 'my' && Boolean(user?.overlappedUserId);
});
