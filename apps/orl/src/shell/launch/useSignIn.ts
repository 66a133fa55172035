import { POST_LOGIN_EVENT, type PostLogin } from '@orl/features/login/loginEvents';
import { AuthenticationHandler } from '@orl/state/session';
import { network } from '@platform/network';
import { useEffect, useEffectEvent, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useGraphqlClient } from '../graphql';
import type { User } from '../providers';
import { authenticate, authenticateAlert } from './authenticate';
import { ensureSupportId } from './ensureSupportId';

/** Who is signed in: false for nobody, nothing until it is known. */
export function useSignIn() {
  const client = useGraphqlClient();
  const [user, setUser] = useState<User | false>();
  /** A login is stored, and the service did not say whose it is. */
  const [isUnanswered, setUnanswered] = useState(false);

  const check = useEffectEvent(async () => {
    if (!(await AuthenticationHandler.getAuthCookie())) return setUser(false);
    try {
      setUser(await authenticate(client, authenticateAlert));
      setUnanswered(false);
    } catch {
      setUser(false);
      setUnanswered(true);
    }
  });

  /** The event lacks what only the service knows; without an answer it will do. */
  const enter = useEffectEvent(async (event: PostLogin) => {
    setUser(await authenticate(client, authenticateAlert).catch(() => event));
  });

  useEffect(() => {
    // The sign-in puts the agent in the place of the phone's own id.
    ensureSupportId()
      .catch(() => {})
      .then(() => check());
    const subscription = DeviceEventEmitter.addListener(POST_LOGIN_EVENT, (event) => enter(event));
    return () => subscription.remove();
  }, []);

  // Who starts without a network need not log in again when it is back.
  useEffect(() => {
    if (!isUnanswered) return;
    let wasOffline = false;
    return network.subscribe(({ isConnected }) => {
      if (isConnected && wasOffline) check();
      wasOffline = !isConnected;
    });
  }, [isUnanswered]);

  return { user, setUser };
}
