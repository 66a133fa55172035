import { noventaUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks';
import { useCallback, useEffect, useState } from 'react';
import { currentTokenOf } from '../content/currentTokenOf';
import { authenticateUser, type NoventaUser } from './authenticateUser';

type SignIn =
  { state: 'loading' | 'failed'; user?: undefined } | { state: 'done'; user: NoventaUser };

/** Signs in when the screen opens, and again when the agent asks for it. */
export function useAuthenticateUser() {
  const { auth, appState } = useStore();
  const [signIn, setSignIn] = useState<SignIn>({ state: 'loading' });

  const authenticate = useCallback(async () => {
    setSignIn({ state: 'loading' });
    try {
      const origin = noventaUrl(appState.locale) ?? '';
      const user = await authenticateUser(origin, await currentTokenOf(auth));
      setSignIn({ state: 'done', user });
    } catch {
      // Nothing is logged: the failure may hold a token.
      setSignIn({ state: 'failed' });
    }
  }, [auth, appState]);

  useEffect(() => {
    authenticate();
  }, [authenticate]);

  return { ...signIn, authenticate };
}
