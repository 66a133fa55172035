import { Newest } from '@core/lifecycle';
import { productAnalytics } from '@orl/base/analytics/productAnalytics';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useEffect, useEffectEvent, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { AuthenticationHandler } from './AuthenticationHandler';
import { authenticate, authenticateAlert } from './authenticate';
import { ensureSupportId } from './ensureSupportId';
import { POST_LOGIN_EVENT, type PostLogin } from './loginEvents';
import type { User } from './useUser';

/** In milliseconds. */
const pause = 5_000;

/** Who is signed in: false for nobody, nothing until it is known. */
export function useSignIn() {
  const client = useGraphqlClient();
  const [user, setUser] = useState<User | false>();
  /** How often the service did not say whose the stored login is. */
  const [unanswered, setUnanswered] = useState(0);
  const [logins] = useState(() => new Newest());

  const check = useEffectEvent(async () => {
    const isNewest = logins.follow();
    if (!(await AuthenticationHandler.getAuthCookie())) return setUser(false);
    try {
      const found = await authenticate(client, authenticateAlert);
      // The agent may have signed in by hand meanwhile, as somebody else.
      if (isNewest()) setUser(found);
    } catch {
      setUser((known) => known || false);
      setUnanswered((count) => count + 1);
    }
  });

  /** The service has just said who it is. */
  const enter = useEffectEvent((agent: PostLogin) => {
    logins.begin();
    productAnalytics.setUser(agent.wendleUserName ?? '', { agentId: agent.id });
    setUser(agent);
  });

  useEffect(() => {
    // The sign-in puts the agent in the place of the phone's own id.
    ensureSupportId()
      .catch(() => {})
      .then(() => check());
    const subscription = DeviceEventEmitter.addListener(POST_LOGIN_EVENT, (event) => enter(event));
    return () => subscription.remove();
  }, []);

  // Who starts without a network, or with a poor one, need not log in again when it is back.
  const isOutside = user === false;
  useEffect(() => {
    if (!unanswered || !isOutside) return;
    const waiting = setTimeout(() => check(), pause);
    return () => clearTimeout(waiting);
  }, [unanswered, isOutside]);

  return { user, setUser };
}
